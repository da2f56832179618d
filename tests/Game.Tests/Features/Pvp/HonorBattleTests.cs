/*
 * Checks the honor battle: its scores, its end, and what a fallen player can see and do. Face
 * starts each test by opening the page, placing the own player and another, and handing them to
 * the manager with SetHonorGamePlayer. The tests then call the manager's handlers for kills,
 * damage, revival and result as the servers would, and read the page and the players. Where
 * something takes time to appear, FramesUntil waits for it.
 */
using System.Numerics;
using Engine.UI;
using Game.Tests.World;
using MultiGame;
using Shared;

namespace Game.Tests.Features.Pvp;

/// <summary>An honor battle as its servers tell of it.</summary>
public sealed class HonorBattleTests : PlayHost
{
    /// <summary>
    /// Filled by Face: the own player first, the other second. xUnit makes a new instance for each
    /// test, so it starts empty.
    /// </summary>
    private readonly List<int> _ids = [];

    private PVPHonorGameManager Battle => Level.GetGameMgr<PVPHonorGameManager>()!;

    private static UIPVPHonorHUD Page => (UIPVPHonorHUD)Global.UIManager.hud!;

    [Fact]
    public void VictoriesCountForTheirCrewAndForWhoWonThem()
    {
        Face(eTeamType.Red);
        Battle.OnPvPHonorCharacterKill([Score(ePvPHonorBattleScoreType.Kill, 100)], _ids[1], eTeamType.Red);
        // The own side gets 100 and 50 here and 30 for the assist below, 180 in all. The streak
        // adds points but no second kill.
        Battle.OnPvPHonorCharacterKill([Score(ePvPHonorBattleScoreType.Kill, 100), Score(ePvPHonorBattleScoreType.NKillStreak, 50, 2)], _ids[0], eTeamType.Blue);
        Battle.OnPvPHonorCharacterKill([Score(ePvPHonorBattleScoreType.Assist, 30)], _ids[0], eTeamType.Blue);
        Assert.Equal(("180", "100"), (TextOf("Scores/Own"), TextOf("Scores/Others")));
        Assert.Equal((1, 1, 180), (Battle.FindPlayerStat(_ids[0])!.KillPlayerCount, Battle.FindPlayerStat(_ids[0])!.AssistCount, Battle.FindPlayerStat(_ids[0])!.BattleScore));
    }

    [Fact]
    public void WhoLoadsLaterThanThisClientFightsToo()
    {
        Face(eTeamType.Red);
        var late = Meadow.PlayerOf(eCharacterClassType.Nimsa, new Vector3(3, 0, 6));
        late.team_type = eTeamType.Red;
        // This player enters after Face has called SetHonorGamePlayer, so his points count only if
        // the manager takes in late arrivals.
        var id = Meadow.Enter<Player>(late).NetworkSceneId;
        Battle.SetStartGame(NetworkDevice.Now + TimeSpan.FromMinutes(6));
        Frames(2);
        Battle.OnPvPHonorCharacterKill([Score(ePvPHonorBattleScoreType.Kill, 100)], id, eTeamType.Red);
        Assert.Equal(("0", "100"), (TextOf("Scores/Own"), TextOf("Scores/Others")));
    }

    [Fact]
    public void TheEndIsToldAndThenTheResult()
    {
        Face(eTeamType.Red);
        // Gives the notices something to show; without it the check on Deed below would prove
        // little.
        Battle.OnPvPHonorCharacterKill([Score(ePvPHonorBattleScoreType.Kill, 100)], _ids[0], eTeamType.Blue);
        Battle.OnGameResult(new PvPHonorGameEnd
        {
            result = eGameResult.GameResult_Win,
            gameEndReason = eGameEndReason.TimeOut,
            rewardNotify = [new PvPGameEndRewardNotify { RewardType = ePvPRewardType.FirstRankReward, ID = 1 }],
        });
        // What the last blow has brought does not come up below the banner.
        var notices = Page.Transform.Find("Notices")!.Owner;
        notices.GetComponent<UIPVPHonorCombatNotice>()!.OnUpdate(0.1f);
        Assert.False(notices.Transform.Find("Deed")!.Owner.ActiveSelf);
        Assert.False(Page.GetChildHUD<UIShortcutWidget>(eHUDName.Shortcut)!.Owner.Active);
        // While the banner stands, the back button asks nothing and the result page is yet to
        // come.
        Page.OnBackButton();
        Assert.False(Global.UIManager.HasMsgPopup);
        Assert.Null(Global.UIManager.GetCurScene() as UIPVPHonorResultPage);
        FramesUntil(static () => Global.UIManager.GetCurScene() is UIPVPHonorResultPage);
        Assert.True(Global.UIManager.HasMsgPopup);

        // Who still falls off the arena gets up no more, and reads on.
        Player.Battle.Die(_ids[1]);
        // A death after the end must not lead away from the result page, and the frames give
        // anything that would replace it time to do so.
        Frames(240);
        Assert.IsType<UIPVPHonorResultPage>(Global.UIManager.GetCurScene());
    }

    /// <summary>Nor does he whom the servers let get up just then.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void NobodyPlaysOnBelowTheBanner(bool wasDown)
    {
        Face(eTeamType.Red);
        if (wasDown) Player.Battle.Die(_ids[1]);
        Battle.OnGameResult(new PvPHonorGameEnd { rewardNotify = [] });
        // The revival still lifts him out of the death state, yet he may not walk: the held key
        // must leave Place as it was.
        if (wasDown) Battle.OnNetPlayerRevive(_ids[0], CharacterState.Idle, 100, false, default, 0);
        var before = Place;
        Hold(Key.W, 60);
        Assert.Equal((false, before, false), (Player.Battle.IsDeathState, Place, Page.GetIngameControlWidget()!.Owner.ActiveSelf));
    }

    [Fact]
    public void WhoLiesLeavesByTheButtonAlone()
    {
        Face(eTeamType.Red);
        Player.Battle.Die(_ids[1]);
        FramesUntil(static () => Page.GetChildHUD<UIReviveWidget>(eHUDName.Revive) is { IsActive: true });
        Page.OnBackButton();
        // No question is open yet, so the one found at the end comes from SetReturnTownPopup.
        Assert.False(Global.UIManager.HasMsgPopup);
        Page.GetChildHUD<UIShortcutWidget>(eHUDName.Shortcut)!.SetReturnTownPopup();
        Assert.True(Global.UIManager.HasMsgPopup);
    }

    /// <summary>He needs no help, whoever stands or lies around him.</summary>
    [Fact]
    public void WhoHasWatchedTheOthersStillReadsThatHeGetsUpByHimself()
    {
        // The other player is blue too, so there is somebody of his own crew to watch.
        Face(eTeamType.Blue);
        Player.Battle.Die(_ids[1]);
        var widget = Page.GetChildHUD<UIReviveWidget>(eHUDName.Revive)!;
        FramesUntil(() => widget.IsActive);
        widget.SetViewMode(true);
        widget.SetViewMode(false);
        Assert.Contains("You will be back on your feet in a moment.", widget.Owner.GetComponentsInChildren<TextGraphic>().Select(static text => text.Text));
    }

    [Fact]
    public void WhoWatchesHisCrewSeesItAndNotTheScore()
    {
        Face(eTeamType.Blue);
        Player.Battle.Die(_ids[1]);
        var (widget, score) = (Page.GetChildHUD<UIReviveWidget>(eHUDName.Revive)!, Page.Transform.Find("Board")!.Owner);
        FramesUntil(() => widget.IsActive);
        Assert.True(score.Active);
        // Watching is turned on twice, to see that the score also hides again after it came back.
        // It is checked after an OnUpdate of the page, called by hand.
        foreach (var isWatching in (bool[])[true, false, true])
        {
            widget.SetViewMode(isWatching);
            Page.OnUpdate(0.1f);
            Assert.Equal(!isWatching, score.Active);
        }
        // In the last second nobody pays any more.
        var rise = widget.Transform.Find("View/BtnRevive")!.Owner;
        Assert.True(rise.Active);
        widget.DisableRevive();
        Assert.False(rise.Active);
        // The loop ends while he watches, so the score is hidden; closing the widget must not
        // bring it back by itself.
        Page.SetActiveReviveWidget(false);
        Page.OnUpdate(0.1f);
        Assert.False(score.Active);
    }

    /// <summary>Also for who keeps the fights of others quiet.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void WhoIsThrownOverboardIsGoneUntilHeGetsUp(int showsOthers)
    {
        Face(eTeamType.Red);
        var attacker = Meadow.PlayerOf(eCharacterClassType.Nimsa, new Vector3(3, 0, 6));
        var (id, fallen) = (Meadow.Enter<Player>(attacker).NetworkSceneId, Global.ObjectManager.FindByNID<Player>(_ids[1])!);
        Frames(30);
        Global.EnvironmentSettingManager.SetGamePlay(EnvironmentSettingManager.GamePlay.OtherUserEffect, showsOthers);
        // The hit tells how he went, a ring-out with no damage, and comes before the death. From
        // then on he is switched off, until the revival switches him on again.
        Battle.OnNetPlayerDamage(_ids[1], id, eAttackDamageType.PvPRingOut, 0, false, 0, 0, 0, 0, 0, default!);
        fallen.Battle.Die(id);
        Frames(2);
        Assert.False(fallen.stateMgr.IsEnable);
        Battle.OnNetPlayerRevive(_ids[1], CharacterState.Idle, 100, false, default, 0);
        Frames(2);
        Assert.True(fallen.stateMgr.IsEnable);
    }

    /// <summary>The own character stands among the blue, another player opposite.</summary>
    private void Face(eTeamType team)
    {
        Begin(eWorldType.PVPHonor, 0);
        Global.UIManager.OpenHUD<UIPVPHonorHUD>();
        Global.GameManager.IngameSetting.IngamePage = Page;
        var foe = Meadow.PlayerOf(eCharacterClassType.Kesso, new Vector3(0, 0, 6));
        // The team is set before the player enters, and SetHonorGamePlayer runs last, when both
        // players are there to be taken in.
        foe.team_type = team;
        // The own team is held both by the character and by its peer info, and the two have to
        // agree.
        Player.characterTeam = Player._peerInfo!.team_type = eTeamType.Blue;
        _ids.AddRange([Player.NetworkSceneId, Meadow.Enter<Player>(foe).NetworkSceneId]);
        Battle.SetHonorGamePlayer();
    }

    /// <summary>
    /// The last argument is the length of a streak and stays 0 for other scores.
    /// </summary>
    private static PvPHonorBattleScore Score(ePvPHonorBattleScoreType type, int score, int row = 0) => new() { ScoreType = type, Score = score, ContinuedKillCount = row };

    private static string TextOf(string path) => Page.Transform.Find(path)!.Owner.GetComponent<TextGraphic>()!.Text;
}
