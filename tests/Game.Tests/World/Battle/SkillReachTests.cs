using System.Numerics;
using DB.game;
using MultiGame;

namespace Game.Tests.World.Battle;

/// <summary>Skills that the player presses strike whom the ring marks, wherever he stands.</summary>
public sealed class SkillReachTests : PlayHost
{
    private const int SaltFlats = 1101, TideCrab = 2001;

    private static readonly Key[] s_keys = [Key.Digit1, Key.Digit2, Key.Digit3, Key.Digit4, Key.Digit5];

    public static TheoryData<eCharacterClassType, float, float> Places
    {
        get
        {
            var places = new TheoryData<eCharacterClassType, float, float>();
            foreach (var type in (eCharacterClassType[])[eCharacterClassType.Varnoth, eCharacterClassType.Quenlor, eCharacterClassType.Ashvel, eCharacterClassType.Nimsa, eCharacterClassType.Tovira, eCharacterClassType.Kesso])
                foreach (var (away, degrees) in (ReadOnlySpan<(float, float)>)[(3, 0), (6, 90), (9, 180), (13, 0)]) places.Add(type, away, degrees);
            return places;
        }
    }

    [Theory]
    [MemberData(nameof(Places))]
    public void Every_skill_strikes_whom_the_ring_marks(eCharacterClassType type, float away, float degrees)
    {
        var channel = Enter(type);
        var missed = new List<string>();
        for (var slot = 0; slot < s_keys.Length; slot++)
        {
            if (Controller.Skills.ElementAtOrDefault(slot) is not { Attack.Info._tblAttack: { attackPowerRatio: > 0 } } skill) continue;
            Player.SetPosition(Vector3.Zero);
            skill.AddStackPoint(3);
            channel.Reached = skill.Info.TableIDX;
            var (sin, cos) = MathF.SinCos(degrees * MathF.PI / 180);
            var crab = Put(Vector3.Transform(new Vector3(sin * away, 0, cos * away), Player.TF.WorldRotation));
            Frames(5);
            Player.SetTargetCharacter(crab, lookAt: false, attachedFx: false);
            Hold(s_keys[slot], skill.IsHeldKind ? 260 : 4);
            for (var i = 0; i < 240 && crab.Battle.oldDamage is null; i++) Frames(1);
            if (crab.Battle.oldDamage?.AttackID != skill.Attack.Info.TableIDX) missed.Add($"{skill.Info.TableIDX} {Vector3.Distance(Player.TF.Position, crab.TF.Position):0.0}");
            Frames(120);
            crab.OnDeath();
            Frames(5);
        }
        Assert.Empty(missed);
    }

    /// <summary>Whom a skill was meant for may fall before it begins.</summary>
    [Fact]
    public void A_skill_that_was_kept_strikes_the_next_one()
    {
        Enter(eCharacterClassType.Tovira);
        var (first, next) = (Put(new Vector3(0, 0, 2)), Put(new Vector3(2, 0, 7)));
        Frames(5);
        Hold(Key.Digit1, 4);
        Frames(8);
        Hold(Key.Digit2, 4);
        first.OnDeath();
        Frames(150);
        Assert.Equal(502, next.Battle.oldDamage?.AttackID);
    }

    public enum Hindrance
    {
        OtherSkill,
        OtherFinger,
        Blow,
    }

    /// <summary>And before the strokes of who holds their key.</summary>
    [Theory]
    [InlineData(Hindrance.OtherSkill)]
    [InlineData(Hindrance.OtherFinger)]
    [InlineData(Hindrance.Blow)]
    public void A_skill_that_is_pressed_too_early_comes_as_soon_as_it_may(Hindrance hindrance)
    {
        var channel = Enter(eCharacterClassType.Tovira);
        Player.AddQXComponent<QXCharActionKnockback>();
        Put(new Vector3(0, 0, 2));
        Frames(5);
        if (hindrance == Hindrance.Blow)
            Player.Battle.KnockBack(null, new KnockBackData { knockBackMotionType = eKnockBackMotionType.KnockBack, knockBackVelocity = Vector3.UnitZ, knockBackDamping = 4 });
        else Window.Press(Key.Digit1);
        Frames(hindrance == Hindrance.OtherSkill ? 10 : 2);
        if (hindrance == Hindrance.OtherSkill) Window.Release(Key.Digit1);
        Frames(1);
        Hold(Key.Digit2, 3);
        Window.Release(Key.Digit1);
        Hold(Key.Space, 200);
        Assert.Contains(502, channel.Blows);
        Assert.True(channel.Blows.IndexOf(502) < channel.Blows.FindIndex(static blow => blow > 50_000), string.Join(" ", channel.Blows));
    }

    /// <summary>The finger is down already while the last skill ends.</summary>
    [Fact]
    public void What_is_held_too_early_begins_once_the_last_skill_is_over()
    {
        Enter(eCharacterClassType.Tovira);
        Put(new Vector3(0, 0, 2));
        Controller.Skills[4].AddStackPoint(3);
        Frames(5);
        Hold(Key.Digit1, 3);
        for (var i = 0; i < 60 && !Player.Battle.IsSkillMotionState; i++) Frames(1);
        Assert.True(Player.Battle.IsSkillMotionState);
        Window.Press(Key.Digit5);
        Frames(5);
        Assert.False(Player.Battle.IsChargingState);
        for (var i = 0; i < 300 && !Player.Battle.IsChargingState; i++) Frames(1);
        Assert.True(Player.Battle.IsChargingState);
    }

    private PlayerController Controller => Player.PlayerController!;

    private SkillChannel Enter(eCharacterClassType type)
    {
        var channel = new SkillChannel();
        Await(Global.NetworkDevice.SetGameChannelRoomPrx(channel, localServer: true));
        var own = Global.DataManager.GameDataTable;
        own.skillList.Clear();
        for (var i = 1; i <= 5; i++) own.skillList.Add(new t_skill_info { id = (int)type / 100 + i, level = 1 });
        Begin(eWorldType.HuntingField, SaltFlats, type);
        Level.BaseGameMgr!.IsChannelLoadingComplete = true;
        Global.UIManager.OpenHUD<UIHuntFieldHUD>();
        Global.UIManager.hud!.Init();
        Controller.IngameControl = Global.UIManager.hud!.GetIngameControlWidget();
        Controller.InitializeSkillset(Player.characterPosture, changeFx: false);
        Frames(60);
        return channel;
    }

    private Monster Put(Vector3 place) => Meadow.Enter<Monster>(Meadow.MonsterOf(TideCrab, place));
}
