/*
 * Sends the player's character to places by automatic walking and checks where it ends and what
 * interrupts it. Two linked zones are built before the town begins, and each test starts a walk
 * there or in a map of its own. A change of map is played by ending one map, beginning another and
 * then asking the manager to recover the walk.
 */
using System.Numerics;
using Protocol.Tests.Tables;
using TBL.PathInfoTable;
using static Game.AutoMoveManager;

namespace Game.Tests.World;

public sealed class AutoMoveTests : PlayHost
{
    private static readonly Vector3 s_gate = new(4, 0, 2), s_shrine = new(-3, 0, 5);

    public AutoMoveTests()
    {
        // The zones have to exist before the map begins. The gate of zone 1 leads to zone 2, and
        // the gate of zone 2 leads back.
        Zones.Found();
        Zones.Add(1, Zones.Gate(s_gate, 2));
        Zones.Add(2, Zones.Gate(new Vector3(-9, 0, 0), 1));
        Begin(eWorldType.Town, 1);
    }

    private static AutoMoveManager Manager => Global.AutoMoveManager;

    [Fact]
    public void It_arrives()
    {
        Manager.SetAutoMove(TargetType.Position, 1, -1, s_shrine, 0.5f);
        Assert.Equal(eAutoModeType.AutoMove, Global.GameManager.IngameSetting.AutoBattleMode);
        FramesUntil(() => !Manager.IsAutoMove);
        // The walk may stop within 0.5 of its goal; the bound leaves a little more for the last
        // step.
        Assert.InRange(Vector3.Distance(Player.Transform.Position, s_shrine), 0, 0.6f);
        Assert.Equal(eAutoModeType.None, Global.GameManager.IngameSetting.AutoBattleMode);
    }

    [Fact]
    public void The_player_takes_over_by_a_key()
    {
        Manager.SetAutoMove(TargetType.Position, 1, -1, new Vector3(0, 0, 18), 2);
        Frames(30);
        var before = Place;
        // The goal lies far along Z, which is the second coordinate here. The character must have
        // set out first, or the step back proves nothing.
        Assert.True(before.Y > 0.3f);
        Hold(Key.S, 30);
        Assert.False(Manager.IsAutoMove);
        Assert.False(Player.Movement.isAutoMove);
        Assert.True(Place.Y < before.Y, "The character walked on.");
    }

    [Fact]
    public void It_waits_while_a_boss_is_seen_to_come_and_goes_on()
    {
        const int Kiln = 2013;
        // The town from the constructor must end before the field with the boss can begin.
        End();
        Begin(eWorldType.HuntingField, 1);
        Meadow.Enter<Monster>(Meadow.MonsterOf(Kiln, new Vector3(15, 0, 15)));
        Manager.SetAutoMove(TargetType.Position, 1, -1, s_shrine, 0.5f);
        Frames(10);
        Level.GetGameMgr<DungeonGameManager>()!.PlayCutScene(new CutScenePath(Kiln, "", true), false);
        Frames(60);
        // Read only after 60 frames of the film, when the character has come to rest; the place
        // must then be exactly the same 60 frames later.
        var place = Place;
        Frames(60);
        Assert.Equal((true, place), (CutSceneTimeline.IsInFilm, Place));
        Engine.Scenes.FindComponent<BossEntrance>()!.Skip();
        FramesUntil(() => !Manager.IsAutoMove);
        Assert.InRange(Vector3.Distance(Player.Transform.Position, s_shrine), 0, 0.6f);
    }

    [Fact]
    public void Behind_a_gate_it_goes_on_to_the_place()
    {
        Manager.SetAutoMove(TargetType.Position, 2, -1, s_shrine, 2);
        // The goal is in zone 2, so the walk leads to the gate first. It still counts as running
        // there, because the goal itself has not been reached.
        Frames(300);
        Assert.InRange(Vector3.Distance(Player.Transform.Position, s_gate), 0, 2);
        Assert.True(Manager.IsAutoMove);

        End();
        Begin(eWorldType.Town, 2);
        // The new map does not continue the walk unasked in this test; this call takes up the
        // remembered goal, which now lies in the current zone.
        Manager.RecoverAutoMoveOnSceneChange();
        FramesUntil(() => !Manager.IsAutoMove);
        Assert.InRange(Vector3.Distance(Player.Transform.Position, s_shrine), 0, 2.1f);
    }

    /// <summary>A party may set out while one of it is on his way to a quest.</summary>
    [Fact]
    public void Into_a_battle_nobody_walks_on()
    {
        Manager.SetAutoMove(TargetType.Position, 2, -1, s_shrine, 2);
        Frames(10);
        End();
        // The walk was meant for zone 2 but a dungeon begins instead, so recovering must drop it,
        // without a message and without a step.
        Begin(eWorldType.Dungeon, 1);
        var place = Place;
        Manager.RecoverAutoMoveOnSceneChange();
        Frames(60);
        Assert.Equal((false, false), (Manager.IsAutoMove, Global.UIManager.HasMsgPopup));
        Assert.InRange(Vector2.Distance(place, Place), 0, 0.1f);
    }
}
