/*
 * Runs the exploration page, where a player picks a place, then a guardian, and sends it off.
 * Select is the hub: it stores the chosen place and brings the guardian list, the detail widget
 * and the chapter cards in line with it. A press on a card comes in through SelectChapter, a press
 * on a guardian through Choose. While the page is enabled, GuardianExplorationRewardUpdate redraws
 * the cards.
 */
using DB;
using DB.game;
using Engine.UI;
using TBL.GuardianExploration;
using UIExtension;

namespace Game;

/// <summary>Sends guardians out to look around, and welcomes those who come back.</summary>
public sealed partial class UIGuardianExplorationWidget : UIGuardianContentsWidget
{
    private const int IsAway = 21000000, AllAreOut = 21000010, HowMany = 68600003;

    [Authored] private Transform _chapters = null!;
    [Authored] private TextGraphic _descText = null!;
    [Authored] private UIGuardianExplorationDetailWidget _explorationDetailWidget = null!;
    [Authored] private SceneObject _hint = null!;

    private ExplorationInfo? _selected;

    private static GuardianExplorationInfoManager Explorers => Global.GuardianExplorationInfoManager;

    private UIGuardianInvenList List => guardianScene!.guardianInvenList;

    public override bool CoversStage => true;

    public override void OnContentsEnable()
    {
        ShowList(Choose, IsBusy);
        previewScene?.ReleaseAll();
        _explorationDetailWidget.onClose = () => Select(null);
        _explorationDetailWidget.onExplorationChanged = () => List.SetDirty(false);
        Select(null);
        Listen(true);
    }

    public override void OnContentsDisable() => Listen(false);

    public override bool ProcessBackButton()
    {
        // With a place selected, going back only gives up the selection; true is returned once
        // there is none.
        if (_selected is null) return true;
        Select(null);
        return false;
    }

    protected override void OnDestroyed()
    {
        // The manager may already be gone when this is destroyed.
        if (Global.EventTriggerManager is not null) Listen(false);
    }

    /// <summary>
    /// The equipped guardian counts as busy too, though it is not away.
    /// </summary>
    private static bool IsBusy(t_guardian guardian) => guardian.isExploring || guardian.guardian_uid == RecordHost.Player.guardianInfo.equip_guardian_uid;

    private void Listen(bool on) => Global.EventTriggerManager.Hear(on, QXEventTriggerType.GuardianExplorationRewardUpdate, OnReturned);

    private void OnReturned(object[] args) => ShowChapters();

    private void ShowChapters()
    {
        using (var cards = new PooledRows<UIGuardianExplorationChapterSlot>(_chapters))
            foreach (var exploration in ExplorationInfo.Array_) cards.Next().Fill(exploration, exploration == _selected, SelectChapter);
        if (BaseValue.Array_ is [var rules, ..]) _descText.SetText(HowMany, Explorers.GetExploringGuardianCount(), rules.MaxAdGuardianCount);
    }

    private void SelectChapter(int infoID)
    {
        var exploration = ExplorationInfo.Map_[infoID];
        // A returned guardian is welcomed instead of opening the details, and only if its finds
        // fit.
        if (!Explorers.HasExplorationReward(infoID)) Select(exploration);
        else if (Explorers.GetExploringGuardian(infoID) is { } guardian && CanReceiveReward(exploration, guardian)) ReceiveReward(guardian).LeaveRunning();
    }

    private void Select(ExplorationInfo? exploration)
    {
        _selected = exploration;
        List.AllClearSelect();
        // -1 stands for no place to fill: none is chosen, or the chosen one is taken.
        List.SetGuardianExplorationInfoID(exploration is null || Explorers.IsExploringChapter(exploration.ID) ? -1 : exploration.ID);
        _explorationDetailWidget.Show(exploration is not null);
        _hint.Show(exploration is null);
        if (exploration is not null) _explorationDetailWidget.SetData(exploration);
        ShowChapters();
    }

    private void Choose(t_guardian guardian)
    {
        if (_selected is null || Explorers.IsExploringChapter(_selected.ID)) return;
        // Being busy is reported before the limit. Returned guardians still count, so with a limit
        // of 3, two away and one waiting give 3 >= 3 and nobody else can go.
        var obstacle = IsBusy(guardian) ? IsAway : BaseValue.Array_ is [var rules, ..] && Explorers.GetExploringGuardianCount() >= rules.MaxAdGuardianCount ? AllAreOut : 0;
        if (obstacle != 0)
        {
            Global.UIManager.OpenMsgPopup(obstacle);
            return;
        }
        // Read before the selection is cleared; otherwise a second press would find eNone and
        // choose the guardian again instead of taking it out.
        var isChosen = List.GetSlotState(guardian.guardian_uid) != eSlotState.eNone;
        List.AllClearSelect();
        if (!isChosen) List.SetSlotState(guardian.guardian_uid, eSlotState.eSelectItem);
        _explorationDetailWidget.SetGuardian(isChosen ? null : guardian);
    }
}
