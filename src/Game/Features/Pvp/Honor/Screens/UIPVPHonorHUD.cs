using Engine.UI;
using MultiGame;
using TBL.PvpHonorBattle;
using UIExtension;

namespace Game;

/// <summary>The page over an honor battle: who fights, how long and how well, and at last how it ended.</summary>
public sealed partial class UIPVPHonorHUD : ModeBattlePage
{
    private const int TimeText = 40000099, LeaveQuestion = 3001003, LeaveAfterOthersQuestion = 3001004;
    private const float BannerSeconds = 3;

    [Authored] private TextGraphic displayBattleTimeLabel = null!;
    [Authored] private TextGraphic linkRedScore = null!;
    [Authored] private TextGraphic linkBlueScore = null!;

    /// <summary>What is shown only while the battle runs.</summary>
    [Authored] private SceneObject[] hudObjects = null!;
    [Authored] private SceneObject linkWaitingTextObject = null!;
    [Authored] private UIPVPHonorCombatNotice linkCombatNotice = null!;
    [Authored] private UIPVPHonorPlayerStat linkPVPHonorStatus = null!;

    private readonly List<BattleTimeAlarm> battleTimeAlarms = [];
    private TimeSpan _shownTime = TimeSpan.MinValue;

    /// <summary>Somebody has left, of which the question tells.</summary>
    private bool isDeparture;

    private bool _isOver;

    /// <summary>The player lies there.</summary>
    private bool _isDown;

    protected override ReadOnlySpan<eHUDName> HiddenParts =>
        [eHUDName.ZoneSign, eHUDName.ThumbnailConversationBox, eHUDName.QuestQuick, eHUDName.PVPHonorLineUp];

    public override void Init()
    {
        base.Init();
        GetChildHUD<UIPartyHUD>(eHUDName.PartyHUD)?.UpdatePartyHpGauge();
    }

    public void SetPlayers(List<Player> redPeers, List<Player> bluePeers)
    {
        LineUp?.SetPlayers(redPeers, bluePeers);
        ShowLineUp(true);
        linkWaitingTextObject.SetActive(false);
        GetChildHUD<UIPartyHUD>(eHUDName.PartyHUD)?.UpdatePartyHpGauge();
    }

    public void ReadyCountGame() => LineUp?.ReadyCountGame();

    public void StartGame()
    {
        foreach (var part in hudObjects) part.SetActive(true);
        ShowLineUp(false);
    }

    /// <summary>Also tells when the end is near.</summary>
    public void UpdateTime(TimeSpan gameTime)
    {
        var time = new TimeSpan(0, gameTime.Minutes, gameTime.Seconds);
        if (time == _shownTime) return;
        _shownTime = time;
        displayBattleTimeLabel.Text = TextExtension.GetText(TimeText, time.Minutes, time.Seconds);
        if (battleTimeAlarms.Find(alarm => alarm.AlarmTime == time) is not { } due) return;
        battleTimeAlarms.Remove(due);
        linkCombatNotice.OnGameEndAlarm(due);
    }

    public void UpdateScoreBoard(int ourTeamScore, int enemyTeamScore, List<UIPVPHonorResultData> ourPlayerStatList, List<UIPVPHonorResultData> enemyPlayerStatList, int networkSceneId)
    {
        (linkBlueScore.Text, linkRedScore.Text) = (ourTeamScore.ToString(), enemyTeamScore.ToString());
        linkPVPHonorStatus.SetPlayersStatus(ourTeamScore, enemyTeamScore, ourPlayerStatList, enemyPlayerStatList, networkSceneId);
    }

    public void OnPVPHonorCombatNotice(List<PvPHonorBattleScore> scoreList) => linkCombatNotice.OnPVPHonorCombatNotice(scoreList);

    public void OnPvPHonorCharacterDeath(Player? targetPlayer, Player? attackerPlayer, eTeamType playerTeam) =>
        linkCombatNotice.OnPvPHonorCharacterDeath(targetPlayer, attackerPlayer, playerTeam);

    public void OnPropAbilityState(Player buffPlayer, string buffName) => linkCombatNotice.OnPropAbilityState(buffPlayer, buffName);

    public void DepartureWarning()
    {
        isDeparture = true;
        linkCombatNotice.DepartureWarning();
    }

    /// <summary>The lists are those of the game; what is shown later keeps copies.</summary>
    public void UpdateResult(PvPHonorGameEnd game_end, List<Player> enemyCommanders, List<Player> ourCommanders)
    {
        _isOver = true;
        GameResultDirect(game_end, [.. enemyCommanders], [.. ourCommanders]).LeaveRunning();
    }

    /// <summary>Nobody gets up after the end, and the offer would close the result.</summary>
    public override void SetActiveReviveWidget(bool bActive)
    {
        if (bActive && _isOver) return;
        base.SetActiveReviveWidget(bActive);
        _isDown = bActive;
        ShowScore(bActive);
    }

    /// <summary>Whoever watches his crew sees it, and reads how the battle stands when he looks at himself again.</summary>
    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        if (_isDown && !_isOver && linkPVPHonorStatus.Owner.ActiveSelf == IsWatching) ShowScore(!IsWatching);
    }

    /// <summary>Asks whether to leave. When all is over there is nothing to lose any more, and the result follows.</summary>
    public void ExitButton()
    {
        if (!_isOver) Global.UIManager.OpenMsgPopup(isDeparture ? LeaveAfterOthersQuestion : LeaveQuestion, null, PvPHonorExit);
    }

    /// <summary>Whoever lies and presses a key hardly means to leave.</summary>
    public override void OnBackButton()
    {
        if (GetChildHUD<UIReviveWidget>(eHUDName.Revive) is not { IsActive: true }) ExitButton();
    }

    protected override void OnStarted()
    {
        base.OnStarted();
        ShowLinkHUD(eHUDName.PVPHonorLineUp, false);
        foreach (var part in hudObjects) part.SetActive(false);
        linkPVPHonorStatus.Owner.SetActive(false);
        linkWaitingTextObject.SetActive(true);
        UpdateTime(TimeSpan.Zero);
        battleTimeAlarms.AddRange(BattleTimeAlarm.Array_);
    }

    protected override void OnLeaveCallback(object[] args)
    {
        if (args is [int id, ..]) GetChildHUD<UIPartyHUD>(eHUDName.PartyHUD)?.RemovePlayer(id);
    }

    private static bool IsWatching => Level.Instance.Live()?.GetGameMgr<BattleGameManager>() is { ViewMode: true };

    private UIPVPHonorLineUpWidget? LineUp => GetChildHUD<UIPVPHonorLineUpWidget>(eHUDName.PVPHonorLineUp);

    /// <summary>Both crews look at each other; what one fights with comes when they begin.</summary>
    private void ShowLineUp(bool isShown)
    {
        ShowLinkHUD(eHUDName.PVPHonorLineUp, isShown);
        ShowLinkHUD(eHUDName.PartyHUD, !isShown);
    }

    /// <summary>It lies where the crew's gauges are.</summary>
    private void ShowScore(bool isShown)
    {
        linkPVPHonorStatus.Owner.SetActive(isShown);
        ShowLinkHUD(eHUDName.PartyHUD, !isShown);
    }

    private static void PvPHonorExit() => Level.Instance.Live()?.BaseGameMgr.Live()?.OutgameTransition_RecentPlayZone();

    private async Task GameResultDirect(PvPHonorGameEnd game_end, List<Player> enemyCommanders, List<Player> ourCommanders)
    {
        ShowLinkHUD(eHUDName.Revive, false);
        ShowLinkHUD(eHUDName.Shortcut, false);
        linkPVPHonorStatus.Owner.SetActive(false);
        Global.UIManager.CloseAllUI(false);
        Global.UIManager.CloseAllMsgPopups(true);
        linkCombatNotice.GameResult(game_end.gameEndReason);
        await Task.Delay(TimeSpan.FromSeconds(BannerSeconds));
        if (!this) return;
        linkCombatNotice.CloseAll();
        ShowIngameUIs(false);
        Global.UIManager.OpenUIScene<UIPVPHonorResultPage>()?.UpdateResult(game_end, enemyCommanders, ourCommanders);
    }
}
