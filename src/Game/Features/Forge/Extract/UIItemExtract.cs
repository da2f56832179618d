/*
 * Lets the player gather equipment to be taken apart and previews what it yields. _chosen is the
 * selection behind slots, previews, buttons and grid marks: the handlers change it and then call
 * Refresh, which redraws them all. While _run is active these handlers return at once, because the
 * run itself takes pieces out of _chosen.
 */
using DB;
using DB.game;
using Engine.UI;
using TBL.ItemExtract;
using UIExtension;
using ZozivuVIR;

namespace Game;

/// <summary>Takes equipment apart, one piece after another, for what it is made of.</summary>
public sealed partial class UIItemExtract : ForgeContentWidget
{
    private const int NothingHere = 20073030, NoPlace = 7000010, IsLocked = 7002000;

    [Authored] private ForgeEquipmentList _list = null!;
    [Authored] private ItemSlot[] _targets = [];
    [Authored] private UIItemExtractPreview[] extractPreviews = [];
    [Authored] private Button _btnAllClear = null!;
    [Authored] private Button _btnAutoSelect = null!;

    private readonly List<t_equip_item> _chosen = [];
    private UIPInvenItemSlot? _grid;

    private static PCTables Player => RecordHost.Player;

    public override bool SetInvenList(UIPInvenItemSlot invenItemSlot)
    {
        _grid = invenItemSlot;
        _list.Bind(this, invenItemSlot, static piece => !piece.is_lock, OnClick_EquipmentItem, NothingHere, static piece => !Player.equipment.Contains(piece));
        Refresh();
        return true;
    }

    /// <summary>The way back stops the work first.</summary>
    public override bool ProcessBackButton()
    {
        // True when no run is active. Otherwise the key only cancels, and the page stays.
        if (!_run.IsActive) return true;
        OnClick_TryExtractCancel();
        return false;
    }

    protected override void OnCreated()
    {
        _btnAllClear.OnClick.Set(() =>
        {
            if (_run.IsActive) return;
            _chosen.Clear();
            Refresh();
        });
        _btnAutoSelect.OnClick.Set(OnClick_AutoSelect);
        PrepareRun();
    }

    private void OnClick_EquipmentItem(ItemSlot slot, t_equip_item piece)
    {
        if (_run.IsActive) return;
        // A click toggles: a piece already chosen is removed here, and 0 removed means it is to be
        // added. The match goes by item_uid because _chosen holds copies.
        if (_chosen.RemoveAll(chosen => chosen.item_uid == piece.item_uid) == 0)
        {
            if (ItemMananger.CheckItemOptionOpenPending(piece.item_uid, true)) return;
            if (piece.is_lock || _chosen.Count >= _targets.Length)
            {
                Global.UIManager.OpenMsgPopup(piece.is_lock ? IsLocked : NoPlace);
                return;
            }
            _chosen.Add(piece.CopyTable()!);
        }
        Refresh();
    }

    private void OnClick_AutoSelect()
    {
        if (_run.IsActive) return;
        var spare = ForgeUtility.FindSpare(_list.Shown.Where(piece => !_chosen.Exists(chosen => chosen.item_uid == piece.item_uid)));
        // Fills only the places left: with 10 targets and 4 chosen, at most 6 are taken. Earlier
        // choices stay.
        foreach (var piece in spare.Take(_targets.Length - _chosen.Count)) _chosen.Add(piece.CopyTable()!);
        // Appears only if the selection is still empty, not whenever nothing could be added.
        if (_chosen.Count == 0) Global.UIManager.OpenMsgPopup(ForgeUtility.NothingSpare);
        Refresh();
    }

    private void Refresh()
    {
        for (var i = 0; i < _targets.Length; i++)
        {
            // Slots past the selection get null. The variable lives inside the loop, so each
            // handler keeps its own piece, and a click on a filled slot takes that piece out
            // again.
            var piece = _chosen.ElementAtOrDefault(i);
            _targets[i].ShowUsedUp(piece, slot => OnClick_EquipmentItem(slot, piece!));
        }
        foreach (var preview in extractPreviews) preview.Show(_chosen);
        // One of the two buttons shows at a time: clearing when the slots are full, auto select
        // while there is room.
        _btnAllClear.Show(_chosen.Count >= _targets.Length);
        _btnAutoSelect.Show(_chosen.Count < _targets.Length);
        _btnExtract.Interactable = _chosen.Count > 0;
        // Stays last, since without a live grid the rest must still be drawn.
        if (_grid.Live() is not { } grid) return;
        // The marks are rebuilt from nothing, or pieces that have left _chosen would stay marked.
        grid.ClaerSelectItemSlot();
        foreach (var piece in _chosen) grid.AddSelectItemSlot(piece.item_uid);
    }
}
