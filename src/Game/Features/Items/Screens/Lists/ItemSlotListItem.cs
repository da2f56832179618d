namespace Game;

/// <summary>A row of cells in a long list of items.</summary>
public sealed partial class ItemSlotListItem : Component
{
    private readonly List<ItemSlot> _cells = [];

    [Authored] private ItemSlot _assetItemSlot = null!;
    [Authored] private int _slotCount;

    public int SlotCount => _slotCount;

    public IReadOnlyList<ItemSlot> mItemList => _cells;

    /// <summary>Whether the row has its cells.</summary>
    public bool IsReady => _cells.Count > 0;

    /// <summary>Makes the cells, once.</summary>
    public void Init()
    {
        if (IsReady) return;
        _cells.Add(_assetItemSlot);
        while (_cells.Count < _slotCount) _cells.Add(_assetItemSlot.Owner.Copy(Transform).GetComponent<ItemSlot>()!);
    }
}
