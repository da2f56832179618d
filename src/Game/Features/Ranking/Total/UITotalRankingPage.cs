/*
 * Runs the hall from opening to closing: eight ranking buttons, the popups over them, the marks
 * for news and the countdown to the next count. Opening starts the stage and the Fill routine,
 * which waits for the rankings, shows the leaders and then sets the marks. A new day throws all
 * that away and does it again. If ranks are being counted, IsCounting sets IsUpdatePause and opens
 * a message that leads out, and neither stage nor filling is begun.
 */
using System.Collections;
using DB;
using Engine.UI;
using TBL.Pvp;
using TBL.Ranking;
using UIExtension;

namespace Game;

/// <summary>The Hall of the List: who leads the rankings of all, eight lists, and what they bring.</summary>
public sealed partial class UITotalRankingPage : UIScene
{
    private const int ClosedAtOpening = 14000001, ClosedWhileOpen = 14000002, RankingText = 44000000, RenewalText = 44000140;

    [Authored] private UITotalRankingList totalRankingList = null!;
    [Authored] private UITotalRankingBenefitPopup benefitPopup = null!;
    [Authored] private UITotalRankingListTooltip rankingListToolTip = null!;
    [Authored] private Button btnRankBenefit = null!;
    [Authored] private TextGraphic textRefreshRankDayTime = null!;

    /// <summary>In the order of <see cref="RankingKind.All"/>.</summary>
    [Authored] private Button[] buttonRankArray = null!;
    [Authored] private SceneObject[] _marks = null!;

    /// <summary>Battles, characters, dungeons, guilds.</summary>
    [Authored] private SceneObject[] _groupMarks = null!;
    [Authored] private SceneObject goRankSelectGroup = null!;

    /// <summary>
    /// The seconds last written, so that the text is rebuilt once a second and not in every frame.
    /// -1 matches no real count.
    /// </summary>
    private int _shownSeconds = -1;

    /// <summary>Until everything is there. Whoever is called away meanwhile must not find it still on.</summary>
    private NetworkCommunicationWidgetHelper? _indicator;

    /// <summary>The player has been told that ranks are being counted.</summary>
    public bool IsUpdatePause { get; private set; }

    public override void InitializeWidget()
    {
        base.InitializeWidget();
        for (var i = 0; i < buttonRankArray.Length; i++)
        {
            // Its own variable for each button's closure. Buttons are matched to kinds by index,
            // so there may not be more buttons than kinds.
            var kind = RankingKind.All[i];
            buttonRankArray[i].OnClick.Set(() => OpenList(kind));
        }
        btnRankBenefit.OnClick.Set(benefitPopup.Open);
        totalRankingList.Close();
        benefitPopup.Close();
        rankingListToolTip.Close();
        goRankSelectGroup.SetActive(false);
        _marks.Show(false);
        _groupMarks.Show(false);
        HideNames();
    }

    /// <summary>Goes back by one step.</summary>
    public void OnBackButton()
    {
        // One press closes one thing, the tooltip before the popup and the list; with none of them
        // open the scene itself closes.
        if (rankingListToolTip.IsActive) rankingListToolTip.Close();
        else if (benefitPopup.IsActive) benefitPopup.Close();
        else if (totalRankingList.IsActive) totalRankingList.Close();
        else Global.UIManager.CloseScene(true, true);
    }

    public override void OnUpdate(float deltaTime)
    {
        base.OnUpdate(deltaTime);
        // IsUpdatePause is tested first, so the message of IsCounting opens once and not in each
        // frame.
        if (IsUpdatePause || RankManager.baseValue is not { } rules || IsCounting(rules, ClosedWhileOpen)) return;
        // Counted within the same day: with a start at 05:00:00, 04:58:30 gives 90 and shows
        // 00:01:30. After the start it is negative and the text stays as it was.
        var left = (int)(rules.DailyStartTime - NetworkDevice.Now.TimeOfDay).TotalSeconds;
        if (left <= 0 || left == _shownSeconds) return;
        _shownSeconds = left;
        textRefreshRankDayTime.Text = $@"{TextExtension.GetText(RenewalText)} <color=gold>{TimeSpan.FromSeconds(left):hh\:mm\:ss}</color>";
    }

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        // Without the rules of the rankings, or during a count, the hall stays bare: no stage, no
        // buttons for the lists.
        if (RankManager.baseValue is not { } rules || IsCounting(rules, ClosedAtOpening)) return;
        StartStage();
        StartRoutine(Fill(), waitsWhileHidden: true);
    }

    protected override void OnCloseComplete()
    {
        // Closed before the rankings had come: the waiting routine is stopped and what there is
        // gets cleared, so no half-filled rankings are left behind.
        if (!RankManager.IsRecvTotalRanking)
        {
            StopAllRoutines();
            RankManager.TotalRankClear();
        }
        EndStage();
        base.OnCloseComplete();
    }

    /// <summary>Others may lead now. Whoever looks on while they are counted has to leave, but not who is in the shop.</summary>
    protected override void OnNewDay()
    {
        if (IsUpdatePause || RankManager.baseValue is null) return;
        // The old Fill has to end before the stage does, or it would go on to place yesterday's
        // leaders on the new stage. The list is closed because its pages were cut from the old
        // rows.
        StopAllRoutines();
        totalRankingList.Close();
        HideNames();
        EndStage();
        StartStage();
        StartRoutine(Fill(), waitsWhileHidden: true);
    }

    protected override void OnDisabled()
    {
        base.OnDisabled();
        // Fill disposes of it at its end, but a routine that is stopped early does not get there.
        _indicator?.Dispose();
    }

    /// <summary>
    /// The order matters: the list buttons appear once the rankings are in, and the marks are
    /// worked out for this character before RefreshMarks reads them.
    /// </summary>
    private IEnumerator Fill()
    {
        _indicator = new NetworkCommunicationWidgetHelper(true, null);
        yield return RankManager.WaitTotalRankingRecv(null);
        goRankSelectGroup.SetActive(true);
        yield return ShowLeaders();
        RankManager.ReadRenewDayRedDot();
        RankManager.SetTotalRankingRedDotList(RecordHost.Player.character_uid);
        RefreshMarks();
        _indicator.Dispose();
    }

    private bool IsCounting(BaseValue rules, int message)
    {
        // Outside the counting time nothing changes. Inside it the flag is set and the message
        // opened, and true tells the caller to stop.
        if (!new CountingTime(rules.DailyStartTime, rules.DailyEndTime).Holds(NetworkDevice.Now)) return false;
        IsUpdatePause = true;
        Global.UIManager.OpenMsgPopup(message, static () => Global.UIManager.CloseScene(true, true));
        return true;
    }

    private void OpenList(RankingKind kind)
    {
        totalRankingList.Init(kind, $"{TextExtension.GetText(kind.Title)} {TextExtension.GetText(RankingText)}");
        // RefreshMarks is handed over as the callback, so that the marks can follow once this kind
        // counts as read.
        RankManager.ReadRedDot(kind.Type, RefreshMarks);
    }

    private void RefreshMarks()
    {
        // Marks follow the order of RankingKind.All, as the buttons do.
        for (var i = 0; i < _marks.Length; i++) _marks[i].SetActive(RankManager.IsRedDot(RankingKind.All[i].Type));
        _groupMarks[0].SetActive(RankManager.IsPVPRedDot());
        _groupMarks[1].SetActive(RankManager.IsCharRedDot());
        _groupMarks[2].SetActive(RankManager.IsDungeonRedDot());
        _groupMarks[3].SetActive(RankManager.IsGuildRedDot());
    }
}
