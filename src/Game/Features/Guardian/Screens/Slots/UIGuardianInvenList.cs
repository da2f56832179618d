using System.Numerics;
using DB;
using DB.game;
using Engine.UI;
using TBL.GuardianExploration;

namespace Game;

/// <summary>The player's guardians, filtered and sorted for the tab that shows them. However much changes in a frame, the list is filled once.</summary>
public sealed partial class UIGuardianInvenList : UIComponent
{
    private const float BesideList = 28;

    private readonly Dictionary<GuardianUid, eSlotState> _states = [];

    [Authored] private ListView scrollView = null!;
    [Authored] private SceneObject? _empty;

    /// <summary>The list with all that belongs to it.</summary>
    [Authored] private SceneObject _panel = null!;
    private bool _isDirty, _isStateDirty, _resetsPosition;
    private GuardianUid _selected;
    private ExplorationInfo? _exploration;
    private Action<UIGuardianSlot>? _tap;

    /// <summary>The frame that last made the slots of a row: those of a whole view would hold one up.</summary>
    private long _madeIn;
    private bool _isRowWaiting;

    public Action<UIGuardianSlot>? onClickCallback { get; set; }

    /// <summary>Only guardians for which it is true are listed.</summary>
    public Func<t_guardian, bool>? CheckAppendCallback { get; set; }

    public Func<t_guardian, bool>? CheckDimmedCallback { get; set; }

    public GuardianCompare? comparer { get; set; }

    public List<t_guardian> guardianList { get; } = [];

    private int PerRow => scrollView.Templates[0].GetComponent<GuardianSlotListItem>()!.SlotCount;

    public void ShowPanel()
    {
        _panel.SetActive(true);
        SetDirty(true);
    }

    public void HidePanel() => _panel.SetActive(false);

    /// <summary>Tells all of a guardian, beside the list.</summary>
    public void ShowDetails(t_guardian guardian)
    {
        var viewport = scrollView.ScrollView.Viewport;
        Global.UIManager.OpenGuardianDetailInfo(guardian).Live()?.SetTooltipPosition(viewport.ToWorld(new Vector3(viewport.Min.X - BesideList, viewport.Max.Y, 0)), Vector2.One);
    }

    /// <summary>Fills the list anew at the end of the frame.</summary>
    public void SetDirty(bool resetPos)
    {
        _isDirty = true;
        _resetsPosition |= resetPos;
    }

    public void RefreshList(bool resetPos)
    {
        _isDirty = _isStateDirty = false;
        UpdateDatas();
        _empty.Show(guardianList.Count == 0);
        var rows = (guardianList.Count + PerRow - 1) / PerRow;
        _madeIn = Clock.FrameNumber;
        if (scrollView.IsInitialised) scrollView.SetCount(rows, resetPos);
        else scrollView.Init(rows, FillRow);
    }

    public void UpdateDatas()
    {
        guardianList.Clear();
        foreach (var guardian in RecordHost.Player.guardianList)
            if (guardian.tblGuardian is not null && CheckAppendCallback?.Invoke(guardian) != false) guardianList.Add(guardian);
        if (comparer is null) return;
        (comparer.equipGuardianUId, comparer.selectGuardianUId) = (RecordHost.Player.guardianInfo.equip_guardian_uid, _selected);
        guardianList.Sort(comparer);
    }

    /// <summary>Sets the marks of all slots in sight anew.</summary>
    public void RefreshSlotStates()
    {
        _isStateDirty = false;
        foreach (var row in scrollView.Shown)
            foreach (var slot in row.GetComponent<GuardianSlotListItem>()!.guardianSlotList)
                if (slot.guardianData is { } guardian) Mark(slot, guardian);
    }

    public void SetSlotState(GuardianUid uid, eSlotState state)
    {
        if (state == eSlotState.eNone) return;
        _states[uid] = state;
        _isStateDirty = true;
    }

    public void RemoveSlotState(GuardianUid uid) => _isStateDirty |= _states.Remove(uid);

    public void AllClearSelect()
    {
        _states.Clear();
        _isStateDirty = true;
    }

    public eSlotState GetSlotState(GuardianUid uid) => _states.GetValueOrDefault(uid);

    /// <summary>Leads the list after the companion.</summary>
    public void SetSelected(GuardianUid uid)
    {
        if (_selected == uid) return;
        _selected = uid;
        _isDirty = true;
    }

    /// <summary>0 for who has none.</summary>
    public GuardianUid FindFirstGuardianUId()
    {
        if (guardianList.Count == 0) UpdateDatas();
        return guardianList.FirstOrDefault()?.guardian_uid ?? default;
    }

    /// <summary>Points out who earns an exploration's special reward; 0 for nobody.</summary>
    public void SetGuardianExplorationInfoID(int id)
    {
        var exploration = id > 0 && ExplorationInfo.Map_.TryGetValue(id, out var row) && row.SpecialDropUse ? row : null;
        if (exploration is null && _exploration is null) return;
        _exploration = exploration;
        RefreshList(false);
        if (exploration is not null && guardianList.FindIndex(ShowGuardianExplorationSpecialEffect) is >= 0 and var first) scrollView.MoveTo(first / PerRow);
    }

    public bool ShowGuardianExplorationSpecialEffect(t_guardian guardian) =>
        _exploration is { } wanted && !guardian.isExploring && guardian.guardian_uid != RecordHost.Player.guardianInfo.equip_guardian_uid
        && guardian.grade >= wanted.GradeCondition && guardian.level >= wanted.LevelCondition && guardian.passive_level.Sum(static level => level) >= wanted.EnchantCondition;

    /// <summary>The slot of a guardian, as long as it is in sight.</summary>
    /// <param name="guardian">A row of the guardians. The first slot stands in for one that is not seen.</param>
    public Rect? GetGuardianSlotRectTrans(int guardian = 0)
    {
        UIGuardianSlot? first = null;
        foreach (var row in scrollView.Shown)
            foreach (var slot in row.GetComponent<GuardianSlotListItem>()!.guardianSlotList)
            {
                if (slot.guardianData?.id == guardian) return slot.Rect;
                first ??= slot;
            }
        return first?.Rect;
    }

    protected override void OnCreated() => _tap = Tap;

    protected override void OnFrame()
    {
        if (!_isRowWaiting) return;
        _isRowWaiting = false;
        for (var i = 0; i < scrollView.Shown.Count; i++)
            if (scrollView.Shown[i] is var row && row.GetComponent<GuardianSlotListItem>() is { IsReady: false } slots) FillRow(slots, row.Index);
    }

    protected override void OnLateFrame()
    {
        if (_isDirty)
        {
            RefreshList(_resetsPosition);
            _resetsPosition = false;
        }
        if (_isStateDirty) RefreshSlotStates();
    }

    private ListItem? FillRow(ListView list, int row)
    {
        var shown = list.NewItem(list.Templates[0].Name)!;
        FillRow(shown.GetComponent<GuardianSlotListItem>()!, row);
        return shown;
    }

    /// <summary>A row that still has no slots gets them in one of the next frames.</summary>
    private void FillRow(GuardianSlotListItem row, int index)
    {
        var waits = !row.IsReady && _madeIn == Clock.FrameNumber;
        row.Show(!waits);
        _isRowWaiting |= waits;
        if (waits) return;
        if (!row.IsReady) _madeIn = Clock.FrameNumber;
        row.Init();
        for (var i = 0; i < row.SlotCount; i++) Fill(row.guardianSlotList[i], guardianList.ElementAtOrDefault(index * row.SlotCount + i));
    }

    private void Fill(UIGuardianSlot slot, t_guardian? guardian)
    {
        slot.Show(guardian is not null);
        slot.SetData(guardian);
        slot.onClickCallback = guardian is null ? null : _tap;
        if (guardian is null) return;
        slot.SetShowExploringdMark(guardian.isExploring);
        slot.SetShowSpecialEffect(ShowGuardianExplorationSpecialEffect(guardian));
        Mark(slot, guardian);
    }

    private void Mark(UIGuardianSlot slot, t_guardian guardian)
    {
        slot.SetDimmed(CheckDimmedCallback?.Invoke(guardian) == true);
        slot.SetSlotState(GetSlotState(guardian.guardian_uid));
        slot.SetShowEquipdMark(guardian.guardian_uid == RecordHost.Player.guardianInfo.equip_guardian_uid);
        slot.SetNotification(GameNotificationManager.ShowNotification(GameNotificationType.GuardianNoti, guardian.id, -1));
    }

    private void Tap(UIGuardianSlot slot)
    {
        if (slot.guardianData is { } guardian)
        {
            GameNotificationManager.RemoveGuardianInfo(guardian.id);
            slot.SetNotification(false);
        }
        onClickCallback?.Invoke(slot);
    }
}
