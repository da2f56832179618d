/*
 * Follows single characters through fighting, changing places, signing in again and a restart of
 * the service. TestClient.Play gives a client that can enter a place at once, while after SignIn a
 * character still has to be selected before entering. Once inside, Me and Objects show the place,
 * and Records what the character owns. Pushes are noted by handlers and awaited with Until.True.
 * The data directory outlives each service process within a test, and that is how progress is
 * found again.
 */
using System.Numerics;
using Channel;
using DB.game;
using MultiGame;

namespace Service.Tests;

public sealed class PlayTests : IDisposable
{
    private readonly string _data = Directory.CreateTempSubdirectory("service").FullName;

    public void Dispose() => Directory.Delete(_data, recursive: true);

    [Fact]
    public void A_character_fights_and_is_found_again_after_a_restart() => DispatchLoop.Run(async () =>
    {
        // The block ends the clients and the service before the next one starts, so what the
        // second half finds has come from the data directory and not from memory.
        using (var service = new ServiceProcess(_data))
        {
            using var hero = await TestClient.Play(service, "a");
            using var friend = await TestClient.Play(service, "b");
            await hero.Enter(SmallWorld.Town);
            await friend.Enter(SmallWorld.Town);
            Assert.Equal((new Vector3(1, 0, 2), 500), (hero.Me.position, (int)hero.Me.HealthPoint));
            Assert.InRange(Vector3.Distance(hero.Me.position, friend.Me.position), 1, 2);

            var seen = new List<TransformInfo>();
            hero.FieldPushes.Transform_Callback__ += (transform, _) => seen.Add(transform);
            // Two of these four reach the hero. The second names a character that is not the
            // sender's, and the third has NaN for a coordinate. A valid one is sent last, so
            // anything wrongly let through would arrive before it.
            friend.Field.Transform(new TransformInfo(friend.Me.networkSceneID, new Vector3(4, 0, 4), Vector3.UnitX, 1));
            friend.Field.Transform(new TransformInfo(hero.Me.networkSceneID, new Vector3(9, 0, 9), Vector3.UnitX, 1));
            friend.Field.Transform(new TransformInfo(friend.Me.networkSceneID, new Vector3(float.NaN, 0, 0), default, 1));
            friend.Field.Transform(new TransformInfo(friend.Me.networkSceneID, new Vector3(5, 0, 4), Vector3.UnitX, 1));
            await Until.True(() => seen.Count == 2);
            Assert.All(seen, transform => Assert.Equal(friend.Me.networkSceneID, transform.network_scene_id));

            // The id is taken before the hero moves on, because Me then describes him in the
            // field, where his id may be another.
            var (left, inTown) = (false, hero.Me.networkSceneID);
            friend.FieldPushes.OnLeave_Callback__ += (id, _, _) => left |= id == inTown;
            await hero.Enter(SmallWorld.Field);
            await Until.True(() => left);
            await KillMonster(hero);
            // This is the place where he must stand after the restart. Leaving is awaited, so the
            // service has answered a later call before it is ended.
            hero.Field.Transform(new TransformInfo(hero.Me.networkSceneID, new Vector3(3, 0, 3), default, 0));
            Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.LeaveAsync()).ret__);
        }

        using (var service = new ServiceProcess(_data))
        {
            using var hero = await TestClient.SignIn(service, "a");
            var list = await hero.Lobby.GetCharacterListAsync();
            var uid = Assert.Single(list.out_character_list.characterList).character_uid;
            Assert.Equal((uid, "Hero a"), (list.out_last_selected_character_uid, list.out_character_list.characterNameList[0].name));
            await hero.Lobby.SelectCharacterAsync(uid, 11, "");
            // Experience, level and ring are what the one kill earned him, read back from what was
            // saved.
            Assert.Equal((SmallWorld.Experience, 2), ((int)hero.Records.exp.value.Value, hero.Records.character.level));
            Assert.Single(hero.Records.inventory, item => item.item_id == SmallWorld.Ring);
            Assert.Equal(5, Assert.Single(hero.Records.consume_inventory).count);
            await hero.Enter(SmallWorld.Field);
            Assert.Equal(new Vector3(3, 0, 3), hero.Me.position);
        }
    });

    [Fact]
    public void Whoever_vanishes_leaves_and_a_second_sign_in_ends_the_first() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data);
        using var hero = await TestClient.Play(service, "a");
        var other = await TestClient.Play(service, "b");
        await hero.Enter(SmallWorld.Town);
        await other.Enter(SmallWorld.Town);
        var left = false;
        // The ids are ignored because the two clients are the only ones here, so a leave can be
        // just the other's.
        hero.FieldPushes.OnLeave_Callback__ += (_, _, _) => left = true;
        other.Dispose();
        await Until.True(() => left);

        var isDuplicated = false;
        hero.LobbyPushes.ConnectionDuplicated_Callback__ += _ => isDuplicated = true;
        using var again = await TestClient.SignIn(service, "a");
        await Until.True(() => isDuplicated);
        Assert.Single((await again.Lobby.GetCharacterListAsync()).out_character_list.characterList);
    });

    [Fact]
    public void Who_chose_a_channel_comes_into_the_same_one_of_the_next_zone() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data);
        using var hero = await TestClient.Play(service, "a");
        await hero.Enter((await hero.Lobby.JoinZoneChannelAsync(SmallWorld.Town, 0, 0, Position.MinValue, 2)).outClientPrx);
        // A 0 leaves the channel to the service, which gives 2 because that was chosen in town.
        // The choice does not carry over to another character of the same account: the one
        // selected below gets 1.
        Assert.Equal<ChannelUid>(2, (await hero.Lobby.JoinZoneChannelAsync(SmallWorld.Field, 0, 0, Position.MinValue, 0)).out_channelUid);
        await hero.Lobby.SelectCharacterAsync((await hero.Lobby.CreateCharacter(eCharacterClassType.Quenlor, "Another", new t_customizing())).out_character_uid, 11, "");
        Assert.Equal<ChannelUid>(1, (await hero.Lobby.JoinZoneChannelAsync(SmallWorld.Town, 0, 0, Position.MinValue, 0)).out_channelUid);
    });

    /// <summary>The character select page could not show a second one.</summary>
    [Fact]
    public void An_account_has_one_character_of_a_class() => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data);
        using var hero = await TestClient.Play(service, "a");
        // The same name is refused here and accepted with another class on the next line, so the
        // refusal is about the class.
        Assert.Equal(eSERVER_ERROR.FAILURE, (await hero.Lobby.CreateCharacter(eCharacterClassType.Varnoth, "Second", new t_customizing())).ret__);
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Lobby.CreateCharacter(eCharacterClassType.Quenlor, "Second", new t_customizing())).ret__);
    });

    /// <summary>He does not hear the place any more that he leaves.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_somebody_gets_on_the_way_arrives(bool isGoingToParty) => DispatchLoop.Run(async () =>
    {
        using var service = new ServiceProcess(_data);
        using var hero = await TestClient.Play(service, "master");
        await hero.Enter(SmallWorld.Town);
        if (isGoingToParty) await hero.Enter((await hero.Lobby.CreateWaitingRoomChannelAsync(eWaitingRoomMode.Invite, eWorldType.Dungeon, 0, 0)).out_channel_prx);
        else await hero.Lobby.JoinZoneChannelAsync(SmallWorld.Field, 0, 0, Position.MinValue, 0);
        // Without this handler the town's own push no longer updates the records. The 5 gold must
        // come by another way to make 105, or the wait below does not end.
        hero.FieldPushes.UpdatePCTables_Callback__ = null;
        Assert.Equal(eSERVER_ERROR.SUCCESS, (await hero.Field.CheatAsync(eCheatType.AddGold, "5")).ret__);
        await Until.True(() => hero.Records.GetCostType(eCostType.Gold) == 105);
    });

    /// <summary>Hits until the monster is dead, and takes what it leaves.</summary>
    private static async Task KillMonster(TestClient hero)
    {
        // The hero must have entered a place with exactly one monster in it, which still has its
        // full 60 health.
        var monster = Assert.Single(hero.Objects.OfType<NetMonster>());
        Assert.Equal((SmallWorld.MonsterSceneId, SmallWorld.Monster, 60), ((int)monster.networkSceneID, monster.tblID, (int)monster.HealthPoint));
        var (health, isDead, dropped) = ((int)monster.HealthPoint, false, 0);
        hero.FieldPushes.CharacterDamage_Callback__ += (hit, _) =>
        {
            if (hit.networkSceneId != monster.networkSceneID) return;
            // Each hit is checked against what the one before left, so health is updated after the
            // check. With 60 left a hit of 12 must leave 48; with 5 left it must leave 0, not -7.
            Assert.Equal(Math.Max(0, health - hit.damage), (int)hit.remainHealthPoint);
            health = hit.remainHealthPoint;
        };
        hero.FieldPushes.CharacterDeath_Callback__ += (id, _, _) => isDead |= id == monster.networkSceneID;
        hero.FieldPushes.OnDropReward_Callback__ += (_, _, reward, _) => dropped += reward.items.Count(item => item.item_id == SmallWorld.Ring);
        while (health > 0)
        {
            // The handler changes health while the loop waits, so the old value is kept to see the
            // drop. One strike is sent at a time, and the next waits until it has counted.
            var before = health;
            hero.Strike(monster.networkSceneID);
            await Until.True(() => health < before);
        }
        // Death and reward are pushes of their own and may come after the last hit. Exactly one
        // ring has to drop.
        await Until.True(() => isDead && dropped == 1);
    }
}
