/*
 * Runs the page where guardians from the inventory list are put into groups and joined. A click in
 * the list reaches Choose, which takes out a guardian already placed or adds one that IsAdd
 * allows; a click on a slot takes its guardian out. _targetComposeGroup holds the groups in use,
 * and their contents must change together with the list's slot states. Changes merely set _dirty,
 * from which OnLateFrame refreshes the tip and buttons. OnContentsEnable sets up the callbacks,
 * mode and listening, and OnContentsDisable ends the listening.
 */
using DB;
using DB.game;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>Lets four guardians become one: one group of four, or five at once.</summary>
public sealed partial class UIGuardianComposeWidget : UIGuardianContentsWidget
{
    /// <summary>
    /// The first four are messages that IsAdd opens as popups, the last two are texts for the tip.
    /// None may be 0, which IsAdd takes for no obstacle.
    /// </summary>
    private const int WalksWithYou = 6000140, IsExploring = 21000040, IsLocked = 113424, IsFull = 6000160, Ready = 10101384, NotReady = 10101383;

    [Authored] private UIGuardianComposeGroup _singleComposeGroup = null!;
    [Authored] private UIGuardianComposeGroup[] _multiComposeGroup = [];
    [Authored] private SceneObject _objMultiComposeGroup = null!;
    [Authored] private Button _btnShowSingleMode = null!;
    [Authored] private Button _btnShowMultiMode = null!;
    [Authored] private Button _btnTryCompose = null!;
    [Authored] private TextGraphic _txtComposeTip = null!;
    [Authored] private UISound _soundSingleGacha01 = null!;
    [Authored] private UISound _soundMultiGacha = null!;

    private UIGuardianComposeGroup[] _targetComposeGroup = [];
    private bool _isSingleMode;
    private bool _dirty;

    private UIGuardianInvenList List => guardianScene!.guardianInvenList;

    public override bool CoversStage => true;

    public override void OnContentsEnable()
    {
        guardianScene!.PlayAnim(UIGuardianScene.Anim_ComposeIdle);
        guardianScene.btnAutoSelect.OnClick.Set(OnClick_AutoSelect);
        guardianScene.btnAutoSelect.Show(true);
        ShowList(Choose, OnCheck_GuardianDimmed);
        _singleComposeGroup.onClickSlotCallback = OnClick_ComposeSlot;
        foreach (var group in _multiComposeGroup) group.onClickSlotCallback = OnClick_ComposeSlot;
        _btnShowSingleMode.OnClick.Set(() => SetSingleMode(true, false));
        _btnShowMultiMode.OnClick.Set(() => SetSingleMode(false, false));
        _btnTryCompose.OnClick.Set(() => TryGuardianCompose(true));
        // Forced, because the page may still be in single mode from before, and an unforced call
        // would then return without emptying the groups.
        SetSingleMode(true, true);
        previewScene?.ReleaseAll();
        Listen(true);
    }

    public override void OnContentsDisable() => Listen(false);

    /// <summary>Changing from one group to many, or back, empties them all.</summary>
    public void SetSingleMode(bool single, bool force)
    {
        if (_isSingleMode == single && !force) return;
        _isSingleMode = single;
        _singleComposeGroup.Show(single);
        _objMultiComposeGroup.Show(!single);
        _btnShowSingleMode.Show(!single);
        _btnShowMultiMode.Show(single);
        _targetComposeGroup = single ? [_singleComposeGroup] : _multiComposeGroup;
        // Runs after the switch but empties the groups of both modes, so those going out of use
        // keep nobody.
        AllClearComposeList();
    }

    public void AllClearComposeList()
    {
        _singleComposeGroup.Clear();
        foreach (var group in _multiComposeGroup) group.Clear();
        List.AllClearSelect();
        _dirty = true;
    }

    /// <summary>At least one group is whole, and none is begun.</summary>
    public bool IsActiveCompose()
    {
        // One begun group spoils the rest: counts of 4, 4 and 1 give false, 4, 0 and 0 give true,
        // and all zeros give false.
        var hasWhole = false;
        foreach (var group in _targetComposeGroup)
        {
            if (group.count is > 0 and < UIGuardianComposeGroup.Places) return false;
            hasWhole |= group.count == UIGuardianComposeGroup.Places;
        }
        return hasWhole;
    }

    public bool AddGuardian(t_guardian addGuardian)
    {
        // Exists stops at the first group that accepts, so the guardian is added once and earlier
        // groups fill first.
        var isAdded = Array.Exists(_targetComposeGroup, group => group.AddGuardian(addGuardian));
        _dirty = true;
        List.SetSlotState(addGuardian.guardian_uid, eSlotState.eSubItem);
        GameNotificationManager.RemoveGuardianInfo(addGuardian.id);
        return isAdded;
    }

    public void RemoveGuardian(GuardianUid guardianUId)
    {
        if (guardianUId == default) return;
        List.RemoveSlotState(guardianUId);
        // Which group holds the guardian is not recorded, so each is asked; those without it do
        // nothing.
        foreach (var group in _targetComposeGroup) group.RemoveGuardian(guardianUId);
        _dirty = true;
    }

    public bool IsAdd(t_guardian? addGuardian, bool showError)
    {
        if (addGuardian is null) return false;
        // Only the first obstacle is reported, in this order: equipped, exploring, locked, and
        // below that, no empty slot.
        var obstacle = addGuardian.guardian_uid == RecordHost.Player.guardianInfo.equip_guardian_uid ? WalksWithYou
            : addGuardian.isExploring ? IsExploring
            : addGuardian.is_lock ? IsLocked
            : 0;
        // A guardian that already has a slot state is refused without a message, even when errors
        // are to be shown.
        if (obstacle == 0 && List.GetSlotState(addGuardian.guardian_uid) != eSlotState.eNone) return false;
        if (obstacle == 0 && GetEmptySlotCount() == 0) obstacle = IsFull;
        if (obstacle != 0 && showError) Global.UIManager.OpenMsgPopup(obstacle);
        return obstacle == 0;
    }

    protected override void OnLateFrame()
    {
        // Without a scene the mark stays set, so the refresh is made up for later.
        if (!_dirty || guardianScene == null) return;
        _dirty = false;
        var isReady = IsActiveCompose();
        _txtComposeTip.Text = TextExtension.GetMessageText(isReady ? Ready : NotReady);
        _btnTryCompose.Interactable = isReady;
        // Counting runs IsAutoAdd over the whole list, which is why it waits for this one refresh
        // rather than following each change.
        guardianScene.btnAutoSelect.Interactable = CalculateAutoSelectCount() > 0;
    }

    /// <summary>A change of the world takes the page away without closing it.</summary>
    protected override void OnDestroyed()
    {
        // The event manager may be gone by then too, and Listen would fail without it.
        if (Global.EventTriggerManager is not null) Listen(false);
    }

    /// <summary>
    /// These are the same three obstacles that IsAdd names; keep both in step, or the list will dim
    /// other guardians than those refused.
    /// </summary>
    private static bool OnCheck_GuardianDimmed(t_guardian guardian) => guardian.tblGuardian is not null
        && (guardian.guardian_uid == RecordHost.Player.guardianInfo.equip_guardian_uid || guardian.is_lock || guardian.isExploring);

    private void Listen(bool on) => Global.EventTriggerManager.Hear(on, QXEventTriggerType.GuardianInfoChange, OnUpdateGuardianInfo);

    /// <summary>
    /// News about guardians can change who may be added, so the automatic choice has to be counted
    /// again.
    /// </summary>
    private void OnUpdateGuardianInfo(object[] args) => _dirty = true;

    private int GetEmptySlotCount() => _targetComposeGroup.Sum(static group => group.emptyCount);

    private void Choose(t_guardian guardian)
    {
        // The slot state is tested first, since IsAdd would turn a placed guardian away and a
        // second click could not take it out.
        if (List.GetSlotState(guardian.guardian_uid) != eSlotState.eNone) RemoveGuardian(guardian.guardian_uid);
        else if (IsAdd(guardian, true)) AddGuardian(guardian);
    }

    private void OnClick_ComposeSlot(UIGuardianSlot slot) => RemoveGuardian(slot.guardianUid);
}
