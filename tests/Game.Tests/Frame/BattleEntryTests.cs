/*
 * Sends a signed-in player from town into several battles and back, and checks that he can walk
 * afterwards and that a refused request leaves him playing where he is. RequestMatchAsync only
 * asks: a refusal is a null result, and after any other result OnTransitionIngameBattleScene must
 * be called with the same type and id to go in. A change of world is recognised by the old Level,
 * which is noted before the move and handed to Arrive.
 */
using System.Numerics;
using Engine.Backend.Null;
using Game.Tests.World.Towns;

namespace Game.Tests.Frame;

/// <summary>A player leaves the shipped harbour for every kind of battle.</summary>
public sealed class BattleEntryTests : ProgramHost
{
    /// <summary>What lies behind the entrances opens with the level.</summary>
    public BattleEntryTests() : base("--level", "30") { }

    [Fact]
    public void Each_battle_that_the_lobby_opens_is_played_and_left_again()
    {
        WaitForSignIn();
        SignIn();
        EnterTown();
        // In the first round known ??= now compares the census with itself and so only sets the
        // baseline; the later rounds are measured against that one.
        Census? known = null;
        foreach (var (type, id, scene) in (ReadOnlySpan<(eWorldType, int, string)>)
        [
            (eWorldType.Dungeon, 201, "Belfry"), (eWorldType.ChallengeTower, 0, "LampTower"), (eWorldType.Velmarch, 1, "Velmarch"),
            (eWorldType.DailyDungeon, TBL.PveDailyDungeon.DungeonPlayInfo.Array_[0].ID, "CustomsCellar"), (eWorldType.Dungeon, 201, "Belfry"),
            (eWorldType.Preview, 0, "Harbour"),
        ])
        {
            var before = Level.Instance;
            Assert.NotNull(Await(Main.Instance.RequestMatchAsync(type, true, id, 0, false, 0)));
            Main.Instance.OnTransitionIngameBattleScene(type, id, 0, 0);
            Arrive(before);
            Assert.Equal((type, id, scene), (Global.GameManager.IngameSetting.WorldType, Global.GameManager.IngameSetting.IngameID, Scenes.Active.Name));
            // In dungeons one is first seen to arrive.
            WalkAtLast();

            // The level to be left is now the battle's. Waiting on the town's level, which is gone
            // already, could end before the way back has begun.
            var battle = Level.Instance;
            battle.BaseGameMgr!.OutgameTransition_RecentPlayZone();
            Arrive(battle);
            Assert.Equal("Harbour", Scenes.Active.Name);
            Frames(600);
            // The page of the skills, to which the preview leads back, stands already.
            if (type == eWorldType.Preview) break;
            CloseScreens();
            var now = new Census();
            Assert.Empty(now.GrownSince(known ??= now));
        }
        // The preview breaks out before CloseScreens, so its page is still open here and is closed
        // by one step back.
        Global.UIManager.OnBackButton();
        Frames(60);
        AssertPlays();
    }

    /// <summary>Places on a dungeon's ground say nothing of the way to a town.</summary>
    [Fact]
    public void From_a_dungeon_the_town_before_it_is_the_nearest()
    {
        WaitForSignIn();
        SignIn();
        EnterTown();
        foreach (var town in (int[])[TownWalk.Harbour, TownWalk.UpperTown])
        {
            // In the second round the player still stands in the dungeon, so this is first the
            // dungeon's level and, after the join, the town's.
            var last = Level.Instance;
            if (town != TownWalk.Harbour)
            {
                Main.Instance.RequestJoinWorld(eWorldType.Town, town, 0, 0);
                Arrive(last);
                last = Level.Instance;
            }
            Assert.NotNull(Await(Main.Instance.RequestMatchAsync(eWorldType.Dungeon, true, 201, 0, false, 0)));
            Main.Instance.OnTransitionIngameBattleScene(eWorldType.Dungeon, 201, 0, 0);
            Arrive(last);
            // The expected answer changes from round to round, so a fixed town would fail in one
            // of them.
            Assert.Equal(town, ZoneTravel.FindNearestTown());
        }
    }

    [Fact]
    public void Who_is_refused_plays_on_where_he_is()
    {
        WaitForSignIn();
        SignIn();
        EnterTown();
        foreach (var (type, id, isTold) in (ReadOnlySpan<(eWorldType, int, bool)>)
        [
            (eWorldType.Guild, 1, true), (eWorldType.BattleTest, 0, true), (eWorldType.RVR, 0, true),
            // Players come into these together only.
            (eWorldType.Raid, 202, false), (eWorldType.PVPCrimsonBattle, 0, false),
        ])
        {
            Assert.Null(Await(Main.Instance.RequestMatchAsync(type, true, id, 0, false, 0)));
            // The type stands on both sides only to name the case when the comparison fails.
            Assert.Equal((type, isTold), (type, Global.UIManager.HasMsgPopup));
            // A popup left open after RVR would make HasMsgPopup true for Raid, which expects
            // none.
            if (isTold) Press("BtnLeft");
            AssertNothingCovers();
        }
        Logged.Clear();
        AssertPlays();
    }

    private void WalkAtLast()
    {
        AssertNothingCovers();
        var (window, place) = ((NullWindow)Host.Settings.Window, Own.Transform.Position);
        window.Press(Key.W);
        FramesUntil(() => Vector3.Distance(place, Own.Transform.Position) > 2);
        window.Release(Key.W);
        Frames(45);
    }

    /// <summary>Some battles lead back to the screen where they are chosen.</summary>
    private void CloseScreens()
    {
        // Each turn waits until another screen is current, so that one page does not get several
        // steps back.
        while (Global.UIManager.GetCurScene() is { } screen and not UIIngameScene)
        {
            Global.UIManager.OnBackButton();
            FramesUntil(() => Global.UIManager.GetCurScene() != screen);
        }
        Frames(60);
    }

    /// <summary>
    /// The two loading flags can be clear before a transition has begun, so the old level must be
    /// gone as well.
    /// </summary>
    private void Arrive(Level before) => FramesUntil(() => !before && !Global.IsTransitionScene && !Global.UIManager.IsLoadingProgress());
}
