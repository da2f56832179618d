namespace Game;

/// <summary>A row of cells in a long list of items.</summary>
public sealed partial class ItemSlotListItem : Component
{
    private readonly List<ItemSlot> _cells = [];

    [Authored] private ItemSlot _assetItemSlot = null!;
    [Authored] private int _slotCount;

    public int SlotCount => _slotCount;

    public IReadOnlyList<ItemSlot> mItemList => _cells;

    /// <summary>Makes the cells, once.</summary>
    public void Init()
    {
        if (_cells.Count > 0) return;
        _cells.Add(_assetItemSlot);
        while (_cells.Count < _slotCount) _cells.Add(_assetItemSlot.Owner.Copy(Transform).GetComponent<ItemSlot>()!);
    }
}
