/*
 * Leads a dungeon run from its start to the result page. MultiGameEnd notes the outcome, adds it
 * to the repetition's totals and starts ShowEnd, which after a victory rests the player for a
 * moment and then calls ShowResult. From Note onwards _recvGameEnd is set, and the back button and
 * the revive widget go by it.
 */
using System.Collections;
using Engine.UI;
using MultiGame;
using OutGame;

namespace Game;

/// <summary>The page over a dungeon, up to the result.</summary>
public partial class UIDungeonHUD : ModeBattlePage
{
    private const float VictorySeconds = 2;

    /// <summary>How the run ended, for the page that shows it.</summary>
    protected List<RewardInfo> _resultRewardInfo = [];
    protected List<GameResultStat> _resultStatList = [];
    protected DateTime _resetGameTime;

    /// <summary>
    /// Set by Note and cleared by Init, so a page that is used again starts open to input.
    /// </summary>
    protected bool _recvGameEnd { get; private set; }

    protected override ReadOnlySpan<eHUDName> HiddenParts => [eHUDName.BossHpGauge, eHUDName.ZoneSign, eHUDName.HeroZoneSign, eHUDName.ThumbnailConversationBox];

    protected UIPartyHUD? Party => GetChildHUD<UIPartyHUD>(eHUDName.PartyHUD);

    /// <summary>
    /// Looked up at each use, and null while no level is alive.
    /// </summary>
    protected static BattleGameManager? Battle => Level.Instance.Live()?.GetGameMgr<BattleGameManager>();

    protected static IngameSetting Ingame => Global.GameManager.IngameSetting;

    private static bool IsQuickTime => Global.UIManager.GetCurScene() is UIQTEScene;

    public override void Init()
    {
        base.Init();
        Party?.UpdatePartyHpGauge();
        _recvGameEnd = false;
    }

    public override void OnGameStart()
    {
        base.OnGameStart();
        GetChildHUD<UIMinimapWidget>(eHUDName.Minimap)?.OnDungeonGameStart();
    }

    public override void SetReviveWidgetInfo(Commander Owner, short needCash, int attackerNetworkSceneId)
    {
        if (!IsQuickTime) base.SetReviveWidgetInfo(Owner, needCash, attackerNetworkSceneId);
    }

    /// <summary>Nobody gets up any more when the dungeon is over, or while all have to press at once.</summary>
    public override void SetActiveReviveWidget(bool bActive)
    {
        // After the end only showing is refused, so the widget can still be hidden; during quick
        // time both are refused.
        if (bActive && _recvGameEnd || IsQuickTime) return;
        base.SetActiveReviveWidget(bActive);
        // The repetition's sign gives way while the revive widget is up, and returns with its
        // hiding.
        SetActivateAutoRepeat(!bActive);
    }

    public override void MultiGameEnd(List<RewardInfo> rewardInfo, List<GameResultStat> stat_list, DateTime resetGameTime)
    {
        // Noted first, since ShowEnd reads the result from the fields and input has to be barred
        // from here on.
        Note(rewardInfo, stat_list, resetGameTime);
        DungeonGameManager.AddAutoRepeatReward(rewardInfo);
        DungeonGameManager.AutoRepeatComplete();
        // Started on Global and not on this page, so it may go on after the page is gone; ShowEnd
        // checks for that.
        Global.StartRoutine(ShowEnd());
    }

    public override void OnBackButton()
    {
        if (!_recvGameEnd) base.OnBackButton();
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        SetActivateAutoRepeat(true);
    }

    protected override void OnJoinCallback(object[] args)
    {
        base.OnJoinCallback(args);
        Party?.UpdatePartyHpGauge();
    }

    protected override void OnLeaveCallback(object[] args)
    {
        base.OnLeaveCallback(args);
        // Without a leading int in the arguments nobody is removed.
        if (args is [int left, ..]) Party?.RemovePlayer(left);
    }

    /// <summary>
    /// Stores the outcome for ShowResult, which may run only seconds later.
    /// </summary>
    protected void Note(List<RewardInfo> rewards, List<GameResultStat> stats, DateTime resetTime)
    {
        (_recvGameEnd, _resultRewardInfo, _resultStatList, _resetGameTime) = (true, rewards, stats, resetTime);
        QuickBuffPotionManager.ActiveHUDBuffItemWidget(false);
    }

    protected void ShowResult(eWorldType world)
    {
        _battleResultData.BattleElapsedTime = Battle?.BattleElapsedTime ?? 0;
        (_battleResultData.GameResult, _battleResultData.BattleType) = (Ingame.GameResult, world);
        (_battleResultData.rewardInfo, _battleResultData.stats, _battleResultData.resetGameTime) = (_resultRewardInfo, _resultStatList, _resetGameTime);
        // The data is complete before the other pages close and the result page opens; if that
        // page does not open, nothing is shown.
        ShowLinkHUD(RevivePart, false);
        Global.UIManager.CloseAllUI(false);
        Global.UIManager.OpenUIScene<UIDungeonResultPage>()?.Show(_battleResultData);
    }

    /// <summary>A victory is looked at for a moment before the page covers it.</summary>
    private IEnumerator ShowEnd()
    {
        ShowLinkHUD(RevivePart, false);
        if (Ingame.GameResult == eGameResult.GameResult_Win)
        {
            Rest();
            // The exit is barred during the pause and freed again after ShowResult, so nobody
            // leaves halfway.
            SetLeaving(false);
            Global.UIManager.CloseAllMsgPopups(true);
            yield return Wait.Seconds(VictorySeconds);
        }
        // Defeat skips the pause but still waits a frame.
        yield return null;
        // Whoever has left meanwhile reads nothing any more.
        if (!this) yield break;
        // Closed once more, because a popup may have opened during the pause.
        Global.UIManager.CloseAllMsgPopups(true);
        ShowResult(Ingame.WorldType);
        SetLeaving(true);
    }

    /// <summary>
    /// Stops walking, skills and automatic control, in this order; without an own player there is
    /// nothing to do.
    /// </summary>
    private static void Rest()
    {
        if (OwnPlayer.Current is not { } player) return;
        player.Movement.StopMoving();
        player.Battle.StopAllActions(player.Battle.verifyingSkill, gotoIdle: true, skillCancel: true);
        player.AiController.Live()?.SetAutoControl(eAutoModeType.None);
    }

    private void SetLeaving(bool isAllowed) => GetChildHUD<UIShortcutWidget>(eHUDName.Shortcut)?.SetButtonInteractable("Exit", isAllowed);
}
