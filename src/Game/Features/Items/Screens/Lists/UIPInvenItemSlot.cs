using DB;
using DB.game;
using Engine.UI;

namespace Game;

/// <summary>A scrolling grid of items with the marks that its owner sets. Its owner keeps the list.</summary>
public sealed partial class UIPInvenItemSlot : UIComponent
{
    private const string SmallRow = "ItemSlotSmallList", BigRow = "ItemSlotBigList";

    [Authored] private ListView mLoopListView = null!;
    private IReadOnlyList<t_item> _items = [];

    /// <summary>Shown while there are no others.</summary>
    private IReadOnlyList<t_item> _otherItems = [];
    private int _itemCountPerRow = 1;
    private int _itemCount;
    private bool _isCompared;
    private bool _hasSmallSlots;
    private bool _showsLevels;
    private bool _marksNewItems;

    /// <summary>The frame that last made the cells of a row: those of a whole view would hold one up.</summary>
    private long _madeIn;
    private bool _isRowWaiting;
    private ItemSlot.OnClickDelegate? _tap;
    private Action<ItemSlot, bool>? _hover;

    public ItemSlot.OnClickDelegate? OnClickCallback { get; set; }

    /// <summary>The owner decides which items cannot be chosen.</summary>
    public Func<ItemSlot, bool>? CheckDimmedCallback { get; set; }

    /// <summary>Runs after a slot was filled with anything but a costume.</summary>
    public Action<ItemSlot, t_item>? SetSlotDataCallback { get; set; }

    /// <summary>The slot under the pointer.</summary>
    public ItemSlot? Hovered { get; private set; }

    public bool IsInitialised => mLoopListView.IsInitialised;

    /// <summary>Pieces of equipment show their level.</summary>
    public bool ShowsLevels
    {
        get => _showsLevels;
        set
        {
            _showsLevels = value;
            RefreshAllShownItem();
        }
    }

    private IReadOnlyList<t_item> Items => _items.Count > 0 ? _items : _otherItems;

    /// <summary>Prepares the grid, once; another list comes with <see cref="OnRefreshList(List{t_equip_item}, bool)"/>.</summary>
    /// <param name="bCompareValue">Slots say whether the item is better than what is worn.</param>
    /// <param name="showNewItemNoti">Marks what is new instead of what is worn.</param>
    public void Init(
        int ItemCountPerRow, List<t_equip_item> invenList, List<t_consume_item> invenConsumeList,
        ItemSlot.OnClickDelegate? clickCallback, bool bCompareValue, bool bSmallSlot, bool showNewItemNoti)
    {
        (_items, _otherItems) = (invenList, invenConsumeList);
        (_showsLevels, _marksNewItems) = (false, showNewItemNoti);
        Begin(ItemCountPerRow, invenList.Count, clickCallback, bCompareValue, bSmallSlot);
    }

    public void Init(int ItemCountPerRow, List<t_consume_item> invenConsumeList, ItemSlot.OnClickDelegate? clickCallback, bool bCompareValue, bool bSmallSlot)
    {
        (_items, _otherItems) = (invenConsumeList, []);
        Begin(ItemCountPerRow, invenConsumeList.Count, clickCallback, bCompareValue, bSmallSlot);
    }

    /// <param name="bResetPos">Scrolls back to the start.</param>
    public void OnRefreshList(List<t_equip_item> invenList, bool bResetPos) => Take(invenList, bResetPos);

    public void OnRefreshList(List<t_consume_item> invenList, bool bResetPos) => Take(invenList, bResetPos);

    public void OnRefreshList(List<t_costume_equip_item> invenList, bool bResetPos) => Take(invenList, bResetPos);

    /// <summary>The owner's list has grown or shrunk.</summary>
    public void SetListItemTotalCount(int count, bool bResetPos)
    {
        var under = Hovered;
        _itemCount = Math.Max(0, count);
        mLoopListView.SetCount(RowCount(), bResetPos);
        StayOn(under);
    }

    public void OnChageSize(int itemCountPerRow, bool bResetPos)
    {
        _itemCountPerRow = Math.Max(1, itemCountPerRow);
        SetListItemTotalCount(_itemCount, bResetPos);
    }

    /// <summary>Lays the rows out now.</summary>
    public void UpdateListView() => mLoopListView.UpdateNow();

    /// <summary>Fills all slots in sight anew.</summary>
    public void RefreshAllShownItem()
    {
        var under = Hovered;
        itemCheckMarkDirty = false;
        mLoopListView.RefreshShown();
        StayOn(under);
    }

    /// <summary>Fills the slot of a piece of equipment anew, if it is in sight.</summary>
    public void RefreshSlot(ItemUid itemUId)
    {
        foreach (var row in mLoopListView.Shown)
        {
            foreach (var slot in row.GetComponent<ItemSlotListItem>()!.mItemList)
            {
                if (slot.Item is not { } piece || piece.item_uid != itemUId) continue;
                Fill(slot, piece);
                return;
            }
        }
    }

    protected override void OnFrame()
    {
        if (!_isRowWaiting) return;
        _isRowWaiting = false;
        for (var i = 0; i < mLoopListView.Shown.Count; i++)
            if (mLoopListView.Shown[i] is var row && row.GetComponent<ItemSlotListItem>() is { IsReady: false } cells) FillRow(cells, row.Index);
    }

    protected override void OnLateFrame()
    {
        if (!itemCheckMarkDirty) return;
        itemCheckMarkDirty = false;
        foreach (var row in mLoopListView.Shown)
            foreach (var slot in row.GetComponent<ItemSlotListItem>()!.mItemList)
                if (slot.IsValidItem()) slot.SetCheckMark(GetSlotState(slot.GetItemUid()));
    }

    private void Begin(int itemCountPerRow, int count, ItemSlot.OnClickDelegate? tapped, bool isCompared, bool hasSmallSlots)
    {
        (OnClickCallback, _isCompared, _hasSmallSlots) = (tapped, isCompared, hasSmallSlots);
        _itemCountPerRow = Math.Max(1, itemCountPerRow);
        _itemCount = count;
        _tap = (slot, isOn) => OnClickCallback?.Invoke(slot, isOn);
        _hover = OnHover;
        // The frame that opens the window has enough to do.
        _madeIn = Clock.FrameNumber;
        mLoopListView.Init(RowCount(), FillRow);
    }

    private void Take(IReadOnlyList<t_item> items, bool fromTop)
    {
        (_items, _otherItems) = (items, []);
        SetListItemTotalCount(items.Count, fromTop);
    }

    private int RowCount() => (_itemCount + _itemCountPerRow - 1) / _itemCountPerRow;

    private ListItem? FillRow(ListView list, int row)
    {
        if (row < 0 || list.NewItem(_hasSmallSlots ? SmallRow : BigRow) is not { } shown || shown.GetComponent<ItemSlotListItem>() is not { } cells) return null;
        FillRow(cells, row);
        return shown;
    }

    /// <summary>A row that still has no cells gets them in one of the next frames.</summary>
    private void FillRow(ItemSlotListItem cells, int row)
    {
        var waits = !cells.IsReady && _madeIn == Clock.FrameNumber;
        cells.Show(!waits);
        _isRowWaiting |= waits;
        if (waits) return;
        if (!cells.IsReady) _madeIn = Clock.FrameNumber;
        cells.Init();
        for (var i = 0; i < cells.mItemList.Count; i++)
        {
            var index = row * _itemCountPerRow + i;
            if (i < _itemCountPerRow && index < _itemCount) Fill(cells.mItemList[i], Items[index]);
            else Clear(cells.mItemList[i]);
        }
    }

    private static void Clear(ItemSlot slot)
    {
        slot.ClearSlotData();
        slot.Show(false);
    }

    private void Fill(ItemSlot slot, t_item item)
    {
        slot.Show(true);
        slot.OnHover = _hover;
        var state = GetSlotState(item.item_uid);
        switch (item)
        {
            case t_equip_item piece:
                slot.SetItemSloatData(piece, false, _tap, _isCompared, state);
                slot.ShowEquipItemDetailInfo(_showsLevels);
                break;
            case t_consume_item stack: slot.SetItemSloatData(stack, false, _tap, state); break;
            case t_costume_equip_item costume: slot.SetItemSloatData(costume, false, _tap, _isCompared, state); break;
        }
        if (_marksNewItems) slot.SetNewMark(GameNotificationManager.ShowNewItemNotification(item.item_uid));
        else slot.SetEquipItemCheckMark(IsWorn(item.item_uid));
        if (CheckDimmedCallback is { } isDimmed) slot.SetDimmed(isDimmed(slot));
        if (item is not t_costume_equip_item) SetSlotDataCallback?.Invoke(slot, item);
    }

    /// <summary>Rows are switched off and on while they are filled, of which a pointer that rests on them tells nothing.</summary>
    private void StayOn(ItemSlot? under)
    {
        if (under.Live() is { Owner.Active: true } slot) Hovered = slot;
    }

    private void OnHover(ItemSlot slot, bool isOver)
    {
        if (isOver) Hovered = slot;
        else if (Hovered == slot) Hovered = null;
    }

    private static bool IsWorn(ItemUid uid)
    {
        foreach (var piece in RecordHost.Player.equipment)
            if (piece.item_uid == uid) return true;
        foreach (var costume in RecordHost.Player.costume_equipment)
            if (costume.item_uid == uid) return true;
        return false;
    }
}
