/*
 * Plays through what happens around a fallen character: who may help, what the revive widget
 * shows, whom the camera follows and when the run is announced as lost. Tests that read the HUD
 * start from `FallBesideFriend`, which builds dungeon, HUD and companion and waits until the fall
 * has played out. They then drive `SetReviveHelpGaugeReset`, `OnViewMode` or `SetResultCount` by
 * hand and step frames before they look. The other tests call `Begin` themselves and open no HUD,
 * so `Shows` and `Widget` have nothing to read there.
 */
using System.Numerics;
using Engine.UI;

namespace Game.Tests.World.Battle;

/// <summary>Companions around somebody who has fallen.</summary>
public sealed class HelpTests : PlayHost
{
    private const int Dungeon = 1;

    [Fact]
    public void A_companion_may_help_as_long_as_he_stands()
    {
        var friend = FallBesideFriend(isBot: false);
        Assert.Equal(eReviveState.eHelpWating, Player.Battle.CurrentReviveState);
        Assert.True(Player.GetComponentInChildren<ReviveCollider>() != null);
        Assert.Equal((true, true, true), (Shows("Another player may still help"), Shows("Watch"), Shows("Give up")));
        // The friend entered at x = 8, so a camera on the wrong character misses the tolerance of
        // 1. The second round switches watching off again, which must bring the view back to the
        // fallen one.
        foreach (var seen in (Player[])[friend, Player])
        {
            Level.GetGameMgr<BattleGameManager>()!.SetViewMode(seen == friend);
            Frames(2);
            Assert.Equal(seen.GetPosition().X, Follower.GetTargetAnchorRootPosition().X, 1f);
        }

        // The first id is the fallen character, the second the helper, who then appears as
        // `HelperCommand`. With a gauge of 0.5 the help must be complete within the next 40
        // frames.
        Player.Battle.SetReviveHelpGaugeReset(Player.NetworkSceneId, friend.NetworkSceneId, 0.5f);
        Assert.Equal((eReviveState.eReviveWating, friend), (Player.Battle.CurrentReviveState, Player.Battle.HelperCommand));
        Frames(40);
        Assert.Equal(eReviveState.eReviveComplete, Player.Battle.CurrentReviveState);
        Assert.Equal((true, false), (Shows("Kesso has helped you up."), Shows("Watch")));
        Player.Battle.SetReviveHelpGaugeReset(Player.NetworkSceneId, friend.NetworkSceneId, -1);
        Assert.True(Player.GetComponentInChildren<ReviveCollider>() != null, "Nobody can help any more.");

        // With the friend down too, nobody is left to help or to be watched: the state turns to
        // `eDead`, and `SetViewMode(true)` has to return false.
        friend.Battle.Die(-1);
        Frames(2);
        Assert.Equal(eReviveState.eDead, Player.Battle.CurrentReviveState);
        Assert.False(Shows("Watch") || Level.GetGameMgr<BattleGameManager>()!.SetViewMode(true));
    }

    [Fact]
    public void Nobody_waits_for_help_from_a_friend_who_came_along_without_his_player()
    {
        FallBesideFriend(isBot: true);
        Assert.Equal(eReviveState.eDead, Player.Battle.CurrentReviveState);
        Assert.Equal((true, true), (Shows("No other player is left"), Shows("Watch")));
        Widget.SetResultCount(12);
        Assert.True(Shows("In 12 s this run is lost"));
        // He has found somebody to fight.
        Frames(150);
        Assert.True(Shows("No other player is left"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_watches_the_others_learns_that_all_is_about_to_be_lost(bool isBot)
    {
        var friend = FallBesideFriend(isBot);
        Widget.OnViewMode();
        Assert.False(Shows("Begin anew"));
        // The two rows part here. The death of a real companion brings the words up, and they stay
        // at a count of 20. Beside a bot they are still missing at 20 and come up at 10.
        if (!isBot)
        {
            friend.Battle.Die(-1);
            Frames(2);
            Assert.True(Shows("Begin anew"));
        }
        Widget.SetResultCount(20);
        Assert.Equal(!isBot, Shows("Begin anew"));
        Widget.SetResultCount(10);
        Assert.Equal((true, true), (Shows("In 10 s this run is lost"), Shows("Begin anew")));
        if (!isBot) return;

        // After a second `OnViewMode` the count of 9 must not show the words, although 10 did
        // before it.
        Widget.OnViewMode();
        Widget.SetResultCount(9);
        Assert.False(Shows("Begin anew"), "He cannot watch any more.");
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Who_watches_stays_with_the_companion_whom_he_chose_until_that_one_falls(bool chosenFalls)
    {
        var first = FallBesideFriend(isBot: false);
        // Companions stand at x = 8, 4 and -8, so the tolerance of 1 tells them apart. If the
        // chosen one at -8 falls, the view must go to the first at 8, not to this one at 4. If the
        // first falls, it must stay at -8.
        Meadow.Enter<Player>(Meadow.PlayerOf(eCharacterClassType.Varnoth, new Vector3(4, 0, 0))).Battle.HealthPoint = 50;
        var chosen = Meadow.Enter<Player>(Meadow.PlayerOf(eCharacterClassType.Nimsa, new Vector3(-8, 0, 0)));
        chosen.Battle.HealthPoint = 50;
        var game = Level.GetGameMgr<BattleGameManager>()!;
        game.SetViewMode(true);
        Frames(2);
        game.CameraTarget(chosen);
        var (fallen, seen) = chosenFalls ? (chosen, first) : (first, chosen);
        fallen.Battle.Die(-1);
        Frames(2);
        Assert.Equal(seen.GetPosition().X, Follower.GetTargetAnchorRootPosition().X, 1f);
    }

    [Fact]
    public void Nobody_is_asked_to_help_a_stranger()
    {
        Begin(eWorldType.HuntingField, 0);
        Global.GameManager.IngameSetting.TblGameMode = TBL.GameModeTable.GameMode.Map_[201];
        var stranger = Meadow.Enter<Player>(Meadow.PlayerOf(eCharacterClassType.Kesso, new Vector3(8, 0, 0)));
        stranger.Battle.Die(-1);
        // The same wait turns the own character to `eHelpWating` in the dungeon. On the hunting
        // field, with the same game mode row, the fallen stranger must still be at `eNone`.
        Frames(200);
        Assert.Equal(eReviveState.eNone, stranger.Battle.CurrentReviveState);
        Assert.True(stranger.GetComponentInChildren<ReviveCollider>() == null);
    }

    [Fact]
    public void Who_stands_up_again_sees_whom_he_can_help()
    {
        Begin(eWorldType.Dungeon, Dungeon);
        Global.GameManager.IngameSetting.TblGameMode = TBL.GameModeTable.GameMode.Map_[201];
        var friend = Meadow.Enter<Player>(Meadow.PlayerOf(eCharacterClassType.Kesso, new Vector3(8, 0, 0)));
        Player.Battle.Die(-1);
        friend.Battle.Die(-1);
        Frames(300);
        // Whoever lies on the ground himself gets no mark over others, however long he waits. It
        // has to appear within two frames once he stands again.
        Assert.Null(CallOf(friend));
        Player.Battle.Revive();
        Player.Battle.HealthPoint = 50;
        Frames(2);
        Assert.NotNull(CallOf(friend));
    }

    [Fact]
    public void Whoever_falls_again_is_seen_to_be_helped_for_as_long_as_the_first_time()
    {
        Begin(eWorldType.Dungeon, Dungeon);
        Global.GameManager.IngameSetting.TblGameMode = TBL.GameModeTable.GameMode.Map_[201];
        var friend = Meadow.Enter<Player>(Meadow.PlayerOf(eCharacterClassType.Kesso, new Vector3(8, 0, 0)));
        // The second round catches anything the first help leaves behind. The help must still run
        // after 10 frames and be complete after 50, both times.
        for (var fall = 1; fall <= 2; fall++)
        {
            friend.Battle.Die(-1);
            Frames(200);
            friend.Battle.SetReviveHelpGaugeReset(friend.NetworkSceneId, Player.NetworkSceneId, 0.5f);
            Frames(10);
            // The round is part of the compared tuple just so that a failure tells which fall went
            // wrong.
            Assert.Equal((fall, eReviveState.eReviveWating), (fall, friend.Battle.CurrentReviveState));
            Frames(40);
            Assert.Equal((fall, eReviveState.eReviveComplete), (fall, friend.Battle.CurrentReviveState));
            friend.Battle.Revive();
            friend.Battle.HealthPoint = 50;
        }
    }

    private static UIReviveWidget Widget => Global.UIManager.FindChildHUD<UIReviveWidget>(eHUDName.Revive)!;

    /// <summary>The own character falls, and the friend fights on.</summary>
    private Player FallBesideFriend(bool isBot)
    {
        // The order matters: the friend, bot or not, has to be there before the own character
        // dies, because the state after the fall depends on who else is left. The 200 frames let
        // the fall end, so callers find the final state at once.
        Begin(eWorldType.Dungeon, Dungeon);
        Global.GameManager.IngameSetting.TblGameMode = TBL.GameModeTable.GameMode.Map_[201];
        Global.UIManager.OpenHUD(typeof(UIBattleTestHUD));
        Frames(2);
        Global.GameManager.IngameSetting.IngamePage!.Init();
        var peer = Meadow.PlayerOf(eCharacterClassType.Kesso, new Vector3(8, 0, 0));
        peer.is_bot = isBot;
        var friend = Meadow.Enter<Player>(peer);
        friend.Battle.HealthPoint = 50;
        Player.Battle.Die(-1);
        Frames(200);
        return friend;
    }

    /// <summary>
    /// Looks at direct children only and gives null when no mark hangs there. The prefix lets a
    /// name with a suffix pass.
    /// </summary>
    private static Transform? CallOf(Player fallen) => fallen.TF.Children.FirstOrDefault(static mark => mark.Name.StartsWith("FX_CH_Help01", StringComparison.Ordinal));

    private static bool Shows(string words) =>
        Global.UIManager.hud!.Owner.GetComponentsInChildren<TextGraphic>().Exists(text => text.Text.Contains(words, StringComparison.Ordinal));
}
