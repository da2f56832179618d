/*
 * Follows characters from the record that brings them in until they are gone, with a Meadow as the
 * level. Tests fill in a peer record, enter it as a player, person or monster, and then move the
 * character, send state events or change the owner. They check name, place, authority, health and
 * animation, and whether objects remain afterwards. Frames stand for time, and where seconds must
 * pass the clock is sped up.
 */
using System.Numerics;
using MultiGame;

namespace Game.Tests.World.Commanders;

/// <summary>How characters come, stand, walk, fall and go.</summary>
public sealed class ArrivalTests : CharacterHost
{
    private const int Maud = 1001, TideCrab = 2001;

    [Fact]
    public void Everybody_arrives_from_a_record_and_leaves_nothing_behind()
    {
        var meadow = new Meadow();
        var own = meadow.EnterOwn(place: new Vector3(1, 0, 2), yaw: 90);
        var other = meadow.Enter<Player>(meadow.PlayerOf(eCharacterClassType.Nimsa, new Vector3(3, 0, 0)));
        var maud = meadow.Enter<NonPlayer>(meadow.PersonOf(Maud, new Vector3(0, 0, 4)));
        var crab = meadow.Enter<Monster>(meadow.MonsterOf(TideCrab, new Vector3(-4, 0, 0)));
        Frames(60);

        // The own player and persons have plain names, while other players and monsters carry
        // their scene id in front.
        Assert.Equal(["Player", $"{other.NetworkSceneId}[Nimsa]", "Maud Tallow", $"{crab.NetworkSceneId}[Tide Crab]"],
            new Commander[] { own, other, maud, crab }.Select(character => character.Name));
        Assert.True(Vector3.Distance(new Vector3(1, 0, 2), own.TF.Position) < 0.1f, $"{own.TF.Position}");
        Assert.Equal(90, own.TF.EulerAngles.Y, 0.5f);
        // What they look like is still read on a busy machine.
        FramesUntil(() => Array.TrueForAll<Commander>([own, other, maud, crab], character => character.GetActorObject()!.GetComponentInChildren<SkinnedMeshRenderer>() != null));
        // The own player and the person are driven here; the other player and the monster are not,
        // as their records do not give them to this client.
        Assert.Equal([true, false, true, false], new Commander[] { own, other, maud, crab }.Select(character => character.Stat.HasAuthority));
        Assert.Equal(3, meadow.Level.CommanderMgr!.GetCommanders().Count(character => character != own));

        Global.ObjectManager.AllDestroy();
        // Destroying characters may keep their models for reuse, so the level's end must clear
        // these too. The counts below include inactive objects for that reason.
        Global.CharacterManager.OnLevelEnd();
        Frames(2);
        Assert.Empty(meadow.Level.CommanderMgr!.GetCommanders().Select(character => character.GetName()));
        Assert.Equal((0, 0), (Engine.Scenes.FindComponents<QXObject>(includeInactive: true).Count, Engine.Scenes.FindComponents<SkinnedMeshRenderer>(includeInactive: true).Count));
        // An event for a character that no longer exists must be taken without an exception.
        Assert.True(Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.SetState, CharacterState.Dead, crab.NetworkSceneId, -1));
        Assert.DoesNotContain(Logged, entry => entry.Kind is LogKind.Exception);
    }

    [Fact]
    public void Who_is_told_to_walk_does_so_on_the_ground()
    {
        var meadow = new Meadow();
        var own = meadow.EnterOwn();
        var maud = meadow.Enter<NonPlayer>(meadow.PersonOf(Maud, new Vector3(0, 0, 6)));
        Frames(10);
        for (var i = 0; i < 60; i++)
        {
            // Movement is asked for anew each frame, in opposite directions, so that the two do
            // not depend on each other.
            own.Movement.Move(Vector3.UnitX);
            maud.Movement.Move(-Vector3.UnitX);
            Frames(1);
        }
        Assert.True(own.TF.Position.X > 1, $"The own character came to {own.TF.Position}.");
        Assert.True(maud.TF.Position.X < -1, $"Maud came to {maud.TF.Position}.");
        // Tenths rounded to 0 mean that both are within about 0.05 of the ground.
        Assert.Equal([0, 0], new Commander[] { own, maud }.Select(walker => (int)MathF.Round(walker.TF.Position.Y * 10)));
    }

    [Fact]
    public void Whom_the_server_lets_sprint_does_so_from_a_stand()
    {
        var meadow = new Meadow(eWorldType.HuntingField);
        meadow.EnterOwn();
        // Another player, not the own one, since his animation is set by state and not by input
        // here.
        var animation = meadow.Enter<Player>(meadow.PlayerOf(eCharacterClassType.Kesso)).Anim!;
        Frames(10);
        foreach (var state in (int[])[CharacterAnimatorHash.Sprint, CharacterAnimatorHash.Idle])
        {
            animation.PlayAnimState(state, 0);
            // Ninety frames leave time to fall back to another state, which neither sprint nor
            // idle may do.
            Frames(90);
            Assert.Equal(state, animation.BaseAnimator!.CurrentState().NameHash);
        }
    }

    [Theory]
    [InlineData(eWorldType.Town, eObjectType.MONSTER, false, false)]
    [InlineData(eWorldType.HuntingField, eObjectType.MONSTER, true, true)]
    [InlineData(eWorldType.Town, eObjectType.PLAYER, false, false)]
    [InlineData(eWorldType.HuntingField, eObjectType.PLAYER, false, true)]
    public void Who_falls_for_good_is_gone_five_seconds_later(eWorldType world, eObjectType kind, bool isBoss, bool staysExpected)
    {
        var meadow = new Meadow(world);
        meadow.EnterOwn();
        Commander fallen;
        if (kind == eObjectType.PLAYER) fallen = meadow.Enter<Player>(meadow.PlayerOf(eCharacterClassType.Kesso));
        else
        {
            var peer = meadow.MonsterOf(TideCrab);
            peer.is_boss = isBoss;
            fallen = meadow.Enter<Monster>(peer);
        }
        // Idle comes first so that full health is established before the fall; Dead then takes it
        // to 0 without any damage.
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.SetState, CharacterState.Idle, fallen.NetworkSceneId, -1);
        Assert.Equal(100, fallen.Battle.HealthPoint.Value);
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.SetState, CharacterState.Dead, fallen.NetworkSceneId, -1);
        Assert.Equal(0, fallen.Battle.HealthPoint.Value);
        Clock.TimeScale = 10;
        // At ten times the speed, 28 frames are about 4.7 seconds and the next four bring it to
        // about 5.3, so the limit of five lies between the two checks.
        Frames(28);
        Assert.True(fallen != null);
        Frames(4);
        Clock.TimeScale = 1;
        // Compared with null because a destroyed character equals null although the variable still
        // refers to it.
        Assert.Equal(staysExpected, fallen != null);
    }

    [Theory]
    [InlineData(0, CharacterState.Dead, true)]
    [InlineData(0, CharacterState.Idle, false)]
    [InlineData(100, CharacterState.Idle, false)]
    public void Who_comes_dead_lies_there(int health, CharacterState state, bool liesExpected)
    {
        var meadow = new Meadow(eWorldType.HuntingField);
        meadow.EnterOwn();
        var peer = meadow.PlayerOf(eCharacterClassType.Kesso);
        (peer.HealthPoint, peer.state) = (health, state);
        // The health of the record is kept as it is, even 0 with an idle state.
        Assert.Equal(health, meadow.Enter<Player>(peer).Battle.HealthPoint.Value);
        // Health 0 alone does not lay him down; only the state Dead does. Entering writes the
        // corpse animation into the record, which is read here.
        Assert.Equal(liesExpected, peer.anim_state == CharacterAnimatorHash.Corpse);
    }

    [Fact]
    public void This_client_drives_what_the_server_gave_to_its_player()
    {
        var meadow = new Meadow(eWorldType.HuntingField);
        var own = meadow.EnterOwn();
        // Bots and monsters follow the same rule: the driver's id must be that of the own player.
        // Neither 99 nor -1 gives authority.
        Assert.Equal([true, false, true, false], new[] { (true, own.NetworkSceneId), (true, 99), (false, own.NetworkSceneId), (false, -1) }.Select(IsDriven));

        bool IsDriven((bool IsBot, int Driver) given)
        {
            // The declared type is the common base, so that both kinds of record can be given a
            // driver in the same way.
            NetCharacter peer = given.IsBot ? meadow.PlayerOf(eCharacterClassType.Ashvel) : meadow.MonsterOf(TideCrab);
            (peer.is_bot, peer.authority_network_scene_id) = (given.IsBot, given.Driver);
            return meadow.Enter<Commander>(peer).Stat.HasAuthority;
        }
    }

    /// <summary>Whoever brought him has left the dungeon.</summary>
    [Fact]
    public void Who_came_along_without_his_player_follows_the_next_owner()
    {
        var meadow = new Meadow(eWorldType.Dungeon);
        var own = meadow.EnterOwn();
        var peer = meadow.PlayerOf(eCharacterClassType.Ashvel);
        (peer.is_bot, peer.authority_network_scene_id) = (true, 99);
        var friend = meadow.Enter<Player>(peer);
        // The bot still names 99 as its driver, so its leader can come only from this change of
        // owner.
        meadow.Level.GetGameMgr<DungeonGameManager>()!.OnChangeOwner(own.NetworkSceneId);
        Assert.Same(own, friend.AiController!.Leader);
    }
}
