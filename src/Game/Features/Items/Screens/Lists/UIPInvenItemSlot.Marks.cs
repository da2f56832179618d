namespace Game;

// An item shows its strongest mark only: main item, chosen, material, for sale.
public sealed partial class UIPInvenItemSlot
{
    private readonly HashSet<ulong> _selected = [];
    private readonly HashSet<ulong> _materials = [];
    private readonly HashSet<ulong> _forSale = [];
    private ulong _main;

    /// <summary>Has the marks of the slots in sight drawn anew, once at the end of the frame.</summary>
    public bool itemCheckMarkDirty { get; set; }

    /// <summary>Marks the one item that all is about; 0 takes the mark away.</summary>
    /// <param name="slot">Its slot, which changes at once; the others follow later in the frame.</param>
    public void SetMaindItemUID(ulong item_uid, ItemSlot? slot)
    {
        _main = item_uid;
        Mark(slot, item_uid == 0 ? eSlotState.eNone : eSlotState.eMainItem);
    }

    public void AddSelectItemSlot(ulong item_uid)
    {
        _selected.Add(item_uid);
        itemCheckMarkDirty = true;
    }

    public void RemoveSelectItemSlot(ulong item_uid)
    {
        _selected.Remove(item_uid);
        itemCheckMarkDirty = true;
    }

    /// <summary>Takes the marks of chosen items away.</summary>
    public void ClaerSelectItemSlot()
    {
        _selected.Clear();
        itemCheckMarkDirty = true;
    }

    /// <summary>Marks an item as material.</summary>
    public void AddSubItemSlot(ulong item_uid, ItemSlot? slot)
    {
        _materials.Add(item_uid);
        Mark(slot, eSlotState.eSubItem);
    }

    public void RemoveSubItemSlot(ulong item_uid, ItemSlot? slot)
    {
        _materials.Remove(item_uid);
        Mark(slot, eSlotState.eNone);
    }

    public void ClaerSubItemSlot() => _materials.Clear();

    /// <summary>Marks an item as for sale, when its slot is filled the next time.</summary>
    public void AddCheckItemSlot(ulong item_uid) => _forSale.Add(item_uid);

    public void RemoveCheckItemSlot(ulong item_uid) => _forSale.Remove(item_uid);

    public void ClaerCheckItemSlot() => _forSale.Clear();

    /// <summary>Takes all marks away.</summary>
    public void ClearAllSelected()
    {
        _main = 0;
        ClaerSelectItemSlot();
        _materials.Clear();
        _forSale.Clear();
    }

    private void Mark(ItemSlot? slot, eSlotState state)
    {
        if (slot.Live() is { } shown) shown.SetCheckMark(state);
        else itemCheckMarkDirty = true;
    }

    private eSlotState GetSlotState(ulong uid) =>
        uid == _main && uid != 0 ? eSlotState.eMainItem
        : _selected.Contains(uid) ? eSlotState.eSelectItem
        : _materials.Contains(uid) ? eSlotState.eSubItem
        : _forSale.Contains(uid) ? eSlotState.eSellItem
        : eSlotState.eNone;
}
