/*
 * Shows one exploration in full and sends out or calls back its guardian. SetData fills what
 * depends on the exploration and ends in SetGuardian, which redraws what depends on the guardian
 * and can be called again alone when another is picked. The two buttons start requests to the
 * server; when one succeeds, Finish updates GuardianExplorationInfoManager, closes the widget and
 * tells its owner through the callbacks. SetData has to come before SetGuardian, because the
 * duration is read from the stored exploration.
 */
using DB.game;
using Engine.UI;
using TBL.CostTable;
using TBL.ExpTable;
using TBL.Guardian;
using TBL.GuardianExploration;
using TBL.ItemTable;
using UIExtension;

namespace Game;

/// <summary>One exploration: who goes, how long it takes, and what there is to be found.</summary>
public sealed partial class UIGuardianExplorationDetailWidget : UIComponent
{
    private const int CallBack = 21000020, Grade = 68600012, GradeAndEnchant = 68600013, GradeAndLevel = 68600014, All = 68600015;

    [Authored] private Button _closeBtn = null!;
    [Authored] private TextGraphic _chaterNameText = null!;
    [Authored] private UIGuardianSlot _guardianSlot = null!;
    [Authored] private SceneObject _emptySlot = null!;
    [Authored] private TextGraphic _explorationTimeText = null!;
    [Authored] private Countdown _remainTime = null!;
    [Authored] private Transform _rewards = null!;
    [Authored] private SceneObject _speicalRewardObj = null!;
    [Authored] private TextGraphic _specialRewardConditionText = null!;
    [Authored] private Transform _specialRewards = null!;
    [Authored] private Button _exploraionBtn = null!;
    [Authored] private Button _exploraionCancelBtn = null!;

    private t_guardian? _guardian;
    private ExplorationInfo? _explorationInfo;

    /// <summary>Somebody was sent out or called back.</summary>
    public Action? onExplorationChanged { get; set; }

    public Action? onClose { get; set; }

    private bool IsExploring => _explorationInfo is { } row && Global.GuardianExplorationInfoManager.IsExploringChapter(row.ID);

    public void SetData(ExplorationInfo exploration)
    {
        _explorationInfo = exploration;
        _chaterNameText.Text = UIGuardianExplorationChapterSlot.NameOf(exploration);
        // Lists the drops of all seven grades whoever goes, though room is later checked for just
        // the one that DropFor gives for the guardian's grade.
        Show(_rewards, [exploration.CompleteDropIDCommon, exploration.CompleteDropIDUnCommon, exploration.CompleteDropIDRare, exploration.CompleteDropIDHero,
            exploration.CompleteDropIDUnique, exploration.CompleteDropIDLegend, exploration.CompleteDropIDMyth]);
        _speicalRewardObj.Show(exploration.SpecialDropUse);
        if (exploration.SpecialDropUse)
        {
            _specialRewardConditionText.Text = ConditionOf(exploration);
            Show(_specialRewards, [exploration.SpecialDropID]);
        }
        // Gives null for a free place, so opening it also clears a guardian chosen for the one
        // before.
        SetGuardian(Global.GuardianExplorationInfoManager.GetExploringGuardian(exploration.ID));
    }

    /// <param name="guardian">None takes the chosen one out again.</param>
    public void SetGuardian(t_guardian? guardian)
    {
        _guardian = guardian;
        _guardianSlot.SetData(guardian);
        _guardianSlot.Show(guardian is not null);
        _emptySlot.Show(guardian is null);
        var isExploring = IsExploring;
        _explorationTimeText.Show(!isExploring);
        _explorationTimeText.Text = ExplorationTexts.Duration.Write(_explorationInfo!.TimeFor(guardian));
        _remainTime.Show(isExploring);
        // The guardian is not null here: SetData passes the one that the manager found, and
        // UIGuardianExplorationWidget picks none while the place is taken.
        if (isExploring) _remainTime.Show(guardian!.exploration_end_time, ExplorationTexts.Remaining, Close);
        _exploraionBtn.Offer(!isExploring, () => RequestStart().LeaveRunning());
        _exploraionBtn.Interactable = guardian is not null;
        _exploraionCancelBtn.Offer(isExploring, () => Global.UIManager.OpenMsgPopup(CallBack, null, () => RequestCancel().LeaveRunning()));
    }

    public void Close()
    {
        // Without this check a late call on a hidden widget would make the owner drop whatever it
        // has selected.
        if (!Owner.ActiveSelf) return;
        this.Show(false);
        onClose?.Invoke();
    }

    protected override void OnCreated() => _closeBtn.OnClick.Set(Close);

    private static string ConditionOf(ExplorationInfo exploration)
    {
        // Grade alone would mean the message number declared above, so the table is named in full.
        // An unknown grade leaves its part of the text empty.
        var grade = TBL.Guardian.Grade.Find(exploration.GradeCondition) is { } row ? $"<color=#{row.NameFontColor}>{TextExtension.GetText(row.ListTitleDesc)}</color>" : "";
        // The arm with both conditions has to come first: enchantment 3 with level 20 would
        // otherwise match the second arm and lose the level.
        return exploration switch
        {
            { EnchantCondition: > 0, LevelCondition: > 0 } => TextExtension.GetText(All, exploration.EnchantCondition, exploration.LevelCondition, grade),
            { EnchantCondition: > 0 } => TextExtension.GetText(GradeAndEnchant, exploration.EnchantCondition, grade),
            { LevelCondition: > 0 } => TextExtension.GetText(GradeAndLevel, exploration.LevelCondition, grade),
            _ => TextExtension.GetText(Grade, grade),
        };
    }

    /// <summary>Money first, then things, each once.</summary>
    private static void Show(Transform list, int[] drops)
    {
        // Experience is gathered because AddItemReward takes three lists, but only costs and items
        // get an icon.
        var (items, costs, experience) = (new List<Item>(), new List<Cost>(), new List<Exp>());
        foreach (var drop in drops) GameDataExtentions.AddItemReward(drop, items, costs, experience);
        using var icons = new PooledRows<UIItemRewardContainer>(list);
        foreach (var cost in costs) icons.Next().Init(cost);
        foreach (var item in items) icons.Next().Init(item);
    }

    private async Task RequestStart()
    {
        // Held in locals because both fields may change while the server is answering.
        if (_guardian is not { } guardian || _explorationInfo is not { } exploration) return;
        if (await Requests.Ask(server => server.GuardianExplorationStart(guardian.guardian_uid, exploration.ID)))
            Finish(() => Global.GuardianExplorationInfoManager.AddExploringGuardian(guardian));
    }

    private async Task RequestCancel()
    {
        if (_guardian is not { isExploring: true } guardian) return;
        if (await Requests.Ask(server => server.GuardianExplorationCancel(guardian.guardian_uid)))
            Finish(Global.GuardianExplorationInfoManager.RemoveExploringGuardian);
    }

    private void Finish(Action note)
    {
        // The manager's list must be updated even if the widget was destroyed during the request,
        // so this runs before the check. Both notes read isExploring, so the guardian's record has
        // to be up to date by now.
        note();
        if (!this) return;
        Close();
        onExplorationChanged?.Invoke();
    }
}
