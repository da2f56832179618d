/*
 * Shows one guardian of the player, with its texts, stats, skills and lock, and lets the player
 * pick another from the page's shared list. OnContentsEnable hooks that list and the equip button,
 * then hands the first choice to SelectGuardian, through which slot clicks also pass.
 * SelectGuardian sets _selected and _guardian together, and the panels, slot mark, model and
 * buttons follow from them. Lock changes come back as an event, heard only between Listen(true)
 * and Listen(false).
 */
using DB;
using DB.game;
using Engine.UI;
using TBL.Guardian;
using UIExtension;
using GuardianRow = TBL.Guardian.Guardian;

namespace Game;

/// <summary>All about one guardian of the player, who can make it the companion here.</summary>
public sealed partial class UIGuardianInfoWidget : UIGuardianContentsWidget
{
    private const int LevelText = 700776, NotHere = 10101190, ChooseOne = 10101200, WalksAlong = 10101201;

    private readonly List<UIGuardianSkillData> _skills = [];

    [Authored] private TextGraphic txtName = null!;
    [Authored] private TextGraphic txtLevel = null!;
    [Authored] private TextGraphic txtExp = null!;
    [Authored] private TextGraphic txtInfoHelpTip = null!;
    [Authored] private TextGraphic _desc = null!;
    [Authored] private Transform _stats = null!;
    [Authored] private Transform _skillSlots = null!;
    [Authored] private Toggle toggleMaxLevelInfo = null!;
    [Authored] private SceneObject _maxLevelLine = null!;
    [Authored] private QXToggle toggleGuardianLock = null!;
    [Authored] private Image imgGuardianExp = null!;
    [Authored] private SceneObject objSelectedGuardianInfo = null!;
    [Authored] private SceneObject objEmptyInfo = null!;

    /// <summary>
    /// Keeps the uid asked for even when no guardian was found for it; _guardian is null then.
    /// </summary>
    private GuardianUid _selected;
    private t_guardian? _guardian;

    /// <summary>The companion when this tab last looked.</summary>
    private GuardianUid _lastEquipped;

    private GuardianRow? Row => _guardian?.tblGuardian;

    private static GuardianUid Equipped => RecordHost.Player.guardianInfo.equip_guardian_uid;

    /// <summary>
    /// Needs guardianScene, which SetTab assigns before it calls OnContentsEnable.
    /// </summary>
    private UIGuardianInvenList List => guardianScene!.guardianInvenList;

    public override void OnContentsEnable()
    {
        (_selected, _guardian) = (default, null);
        // Hooked at each opening, since ClearShared sets the list's callbacks to null whenever the
        // tab changes.
        List.onClickCallback = OnClick_GuardianSlot;
        List.CheckDimmedCallback = OnCheck_GuardianDimmed;
        List.ShowPanel();
        guardianScene!.btnEquip.OnClick.Set(TryGuardianEquip);
        guardianScene.btnEquip.Show(!IsReadOnlyMode);
        toggleMaxLevelInfo.SetSilently(false);
        // Without a companion the first guardian of the list is shown instead.
        _lastEquipped = Equipped != default ? Equipped : List.FindFirstGuardianUId();
        (_isForm, _nextChange) = (false, 0);
        // Forced because _selected was just reset: with no guardian at all the uid would equal it,
        // and the empty panel would not be shown.
        SelectGuardian(_lastEquipped, force: true);
        Listen(true);
    }

    public override void OnContentsDisable()
    {
        Listen(false);
        _lastEquipped = default;
        _isForm = false;
    }

    public void SelectGuardian(GuardianUid uid, bool force)
    {
        if (uid == _selected && !force) return;
        _selected = uid;
        // A guardian without a table row counts as not found, so Show and ShowStats can rely on
        // tblGuardian.
        _guardian = RecordHost.Player.guardianList.Find(guardian => guardian.guardian_uid == uid && guardian.tblGuardian is not null);
        // Clears the old mark before the new one is set, or two slots would look selected.
        List.AllClearSelect();
        objSelectedGuardianInfo.Show(_guardian is not null);
        objEmptyInfo.Show(_guardian is null);
        if (_guardian is { } guardian)
        {
            List.SetSlotState(uid, eSlotState.eSelectItem);
            Show(guardian);
            GameNotificationManager.RemoveGuardianInfo(guardian.id);
        }
        // Runs for an empty choice too, so that the model and buttons do not stay with the last
        // guardian.
        ShowModel();
        RefreshButtons();
    }

    protected override void OnCreated()
    {
        toggleMaxLevelInfo.OnValueChanged.Set(_ => ShowStats());
        // The click only starts a request; the toggle turns when GuardianLockChange reaches
        // OnTriggerEvent_ChangeGuardianLock.
        toggleGuardianLock.onPrePointerClick = _ =>
        {
            // It turns when the service has locked the guardian, not before.
            guardianScene.Live()?.TryToggleGuardianLock(_selected);
            return false;
        };
        _btnTransform.OnClick.Set(() => ShowGuardianTransform(true));
        _btnGuardian.OnClick.Set(() => ShowGuardianTransform(false));
    }

    protected override void OnDestroyed()
    {
        if (Global.EventTriggerManager is not null) Listen(false);
    }

    private void Listen(bool on) => Global.EventTriggerManager.Hear(on, QXEventTriggerType.GuardianLockChange, OnTriggerEvent_ChangeGuardianLock);

    private void Show(t_guardian guardian)
    {
        var row = guardian.tblGuardian!;
        (txtName.Text, txtName.Color) = (TextExtension.GetText(row.Name), row.NameColor);
        _desc.Text = TextExtension.GetText(row.Desc);
        txtLevel.SetText(LevelText, guardian.level, row.MaxLevel);
        GuardianExperience.Show(guardian, txtExp, imgGuardianExp);
        _maxLevelLine.Show(!guardian.IsMaxLevel);
        ShowStats();
        GuardianUtil.MakeGuardianSkillList(guardian, _skills);
        using (var slots = new PooledRows<UIGuardianSkillInfoSlot>(_skillSlots))
            foreach (var skill in _skills) slots.Next().SetSkillInfo(skill);
        toggleGuardianLock.SetSilently(guardian.is_lock);
    }

    private void ShowStats()
    {
        // Also called by the toggle, when there may be no guardian; the stats then stay as they
        // are.
        if (_guardian is not { tblBaseGrowth: { } level } guardian) return;
        var showsMost = toggleMaxLevelInfo.IsOn && !guardian.IsMaxLevel;
        // The row of the highest level is found by adding the level to the growth type: type 2000
        // with MaxLevel 60 gives key 2060. Null means there is nothing to compare with.
        _stats.ShowStats(level, showsMost ? BaseGrowth.Map_.GetValueOrDefault(level.GrowthTypeID + Row!.MaxLevel) : null);
    }

    private void OnTriggerEvent_ChangeGuardianLock(object[] args)
    {
        // Expects exactly the pair that RequestGuardianLock sends, the uid and the lock state.
        if (args is not [GuardianUid uid, bool isLocked]) return;
        List.SetDirty(false);
        // The list shows every guardian's lock, but the toggle belongs to the selected one.
        if (uid == _selected) toggleGuardianLock.SetSilently(isLocked);
    }

    private void OnClick_GuardianSlot(UIGuardianSlot slot)
    {
        // While forms are shown, a click on a guardian without one does nothing, matching the
        // dimmed slots.
        if (slot.IsEmpty || _isForm && !HasForm(slot.guardianData)) return;
        SelectGuardian(slot.guardianUid, force: false);
        Global.TutorialManager.CheckTutorialCondition(eTutorialConditionType.SelectGuardianSlot, 0, "");
    }

    /// <summary>While one looks at forms, those without one.</summary>
    private bool OnCheck_GuardianDimmed(t_guardian guardian) => _isForm && !HasForm(guardian);

    /// <summary>
    /// False for null, for a missing table row and for a transform id of 0.
    /// </summary>
    private static bool HasForm(t_guardian? guardian) => guardian?.tblGuardian is { GuardianTransformID: > 0 };
}
