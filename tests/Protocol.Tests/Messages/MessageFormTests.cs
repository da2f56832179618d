/*
 * Holds messages and structures to a fixed wire form. Some are compared byte for byte and sent
 * there and back, while others are held only to their length. The expected values are written by
 * hand rather than computed, so a changed field type, order or starting value shows up as a
 * difference. Size serves the structures, which have no id of their own.
 */
using System.Runtime.CompilerServices;
using LevelDesign;
using MultiGame;
using MultiGame.GuardianRun;
using OutGame;
using Protocol.Tests.Core;
using Shared.Ai;
using Shared.CharacterModel;
using ZozivuVIR;

namespace Protocol.Tests.Messages;

/// <summary>The agreed bytes of messages. Where only their number is given, a column of another width would change it.</summary>
public class MessageFormTests
{
    /// <summary>
    /// Spaces only part the fields for the reader; the first group is the class id. In the handicap
    /// message 101 is 6500 in two bytes, and 2 as a float is 00000040. In LDOperateBuff the list is
    /// a presence byte 01, the count 01000000, then 04 for the target and E9030000 for 1001.
    /// </summary>
    public static TheoryData<Class, string> Messages => new()
    {
        { new DevelopAuth(), "F30E2615 00000000" },
        { new CharacterGuildInfo(), "51510DA9 0000000000000000 00000000 00000000" },
        { new GameEndBase(), "79B5D28F" },
        { new DungeonGameEnd(), "6677C635 0000000000000080 00000000 00 00 0000000000000000" },
        { new VelmarchStageClear(), "2BD70D7E 00 0000 00" },
        { new PVEDailyDungeonUpdate(), "1D778C7D 00000000" },
        { new PVEChallengeTowerHandicap { HandicapType = (eHandicapType)101, HandicapArgument = 2 }, "4C52C734 6500 00000040" },
        { new RunningState { State = eGuardianRunChannelState.RUNNING, PlayIndex = 5, PlayerCount = 12 }, "94A25204 02000000 05000000 0C000000 0000000000000000" },
        { new GuardianInfo(), "BF39722A 00000000 00 01 02000000 0000" },
        { new ActiveBuffInfo { type = eActiveBuffType.Stun, value = 2.5f }, "AD301A9A 92010000 00002040" },
        { new StatInfo { type = eStatType.Max_Hp, value = 1.5f }, "FD820B1A 7E000000 0000C03F" },
        { new SphereCollider { center = new(1, 2, 3), radius = 0.5f }, "CF339C33 00 00000000 0000803F0000004000004040 0000003F" },
        { new SetHide { SustainTime = 1.5f }, "DD1FC34D 00000000 00000000 00000000 00000000 0000C03F" },
        { new LDOperateBase(), "1DCD837D" },
        { new LDOperateBuff { _buffInfo = [new(eBuffApplyTargetType.Enemy, 1001)] }, "7FAB65D9 01 01000000 04 E9030000" },
        { new LDOperateHudTextList(), "BF28F7D3 00 00" },
        { new BT(), "031AF4A7 00000000 00000000 01 5F4FB9D1 00000000 00000000 01 495544DF 0000000000 00000000 01 1CEBA98E 00 00000000 01 495544DF 0000000000" },
    };

    /// <summary>
    /// Lengths of newly created messages, with the four id bytes included.
    /// </summary>
    public static TheoryData<Class, int> Sizes => new()
    {
        { new NetObject(), 44 },
        { new NetPropObject(), 53 },
        { new NetDirectionalMove(), 40 },
        { new GuildMineWarBattleInfo(), 22 },
        { new LDScene(), 96 },
    };

    /// <summary>
    /// Discovery enumeration is off, so the rows are created when the test runs and appear as one
    /// test in the list.
    /// </summary>
    [Theory]
    [MemberData(nameof(Messages), DisableDiscoveryEnumeration = true)]
    public void A_message_has_its_agreed_bytes_and_comes_back(Class message, string bytes)
    {
        Assert.Equal(bytes.Replace(" ", ""), Wire.Hex(message));
        // Comparing the bytes again after reading finds fields that are written but not read back
        // into the same place.
        Assert.Equal(Wire.Hex(message), Wire.Hex(Wire.Send(message)));
    }

    [Theory]
    [MemberData(nameof(Sizes), DisableDiscoveryEnumeration = true)]
    public void A_new_message_has_its_agreed_size(Class message, int size) => Assert.Equal(size, Wire.Bytes(message).Length);

    [Fact]
    public void Values_have_their_agreed_sizes()
    {
        // Sizes and calls are matched by position, so a new type needs its number at the same
        // place in both lists.
        Assert.Equal(
            [16, 20, 32, 36, 25, 28, 54, 76, 86, 8, 12, 16, 8, 16, 8, 16, 24],
            [
                Size<Position>(), Size<PlayerWarpInfo>(), Size<TransformInfo>(), Size<PointToPointTransform>(), Size<PathListTranform>(),
                Size<AnimStateInfo>(), Size<KnockBackData>(), Size<CharacterDamageRequestInfo>(), Size<CharacterDamageResponseInfo>(),
                Size<PvPGameEndRewardNotify>(), Size<PvPHonorBattleScore>(), Size<PvPRankingWithLadderPoint>(), Size<GuildElitePositionInfo>(),
                Size<PingTime>(), Size<Encouragement>(), Size<MultiGame.ItemConvert.ItemConvertMadeEntity>(), Size<CharacterTransform>(),
            ]);
        // The last entry, LDBuffInfo, is 5: one byte for the target type and four for the buff id,
        // as in the LDOperateBuff bytes above.
        Assert.Equal(
            [32, 9, 12, 16, 16, 8, 20, 24, 24, 21, 68, 5],
            [
                Size<GuardianComposeInfo>(), Size<Chat.Channel>(), Size<WaitingRoomChannel.WaitingRoomChannelSlot>(),
                Size<WaitingRoomChannel.WaitingRoomPingTime>(), Size<PositionWithRadY>(), Size<RandomSpawnObjectValue>(), Size<LDPlayerSpawnInfo>(),
                Size<LDBattlePlayerSpawnInfo>(), Size<LDSummonSpawnInfo>(), Size<LDLaneSpawnObject>(), Size<LDBossBattleArea>(), Size<LDBuffInfo>(),
            ]);
    }

    [Fact]
    public void An_animation_keeps_the_kinds_and_the_places_of_its_events()
    {
        // The event list holds a derived event and a null, to show that the class and the gap both
        // survive the trip.
        var animation = new Animation("run", 1, 2, [], [new SlowTime { TimeScale = 0.5f }, null!], new MotionLayer(3));
        var arrived = Wire.Send(new Character { Animations = [animation] }).Animations[0];
        // The array given empty arrives as null, unlike the null event, which keeps its place in
        // the list.
        Assert.Null(arrived.Transforms);
        Assert.Equal(0.5f, Assert.IsType<SlowTime>(arrived.AnimationEvents![0]).TimeScale);
        Assert.Null(arrived.AnimationEvents[1]);

        // Overwrites the received animation with a copy of the first. Changing an event in it must
        // not reach the source, whose SkillId stays 0.
        animation.CopyTo(ref arrived);
        arrived.AnimationEvents![0].SkillId = 7;
        Assert.Equal(0, animation.AnimationEvents![0].SkillId);
    }

    private static int Size<T>() where T : struct
    {
        // A structure that is no IWireValue travels as it lies in memory, so its size there is its
        // size on the wire. Others are written out field by field with default values, and the
        // bytes are counted.
        if (new T() is not IWireValue value) return Unsafe.SizeOf<T>();
        var writer = new BinaryWriter();
        value.Write(writer);
        return writer.Written.Length;
    }
}
