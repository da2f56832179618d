using DB.game;
using Engine.UI;

namespace Game;

/// <summary>A scrolling grid of items with the marks that its owner sets.</summary>
public partial class UIPInvenItemSlot : UIComponent
{
    public ItemSlot.OnClickDelegate? OnClickCallback { get; set; }

    /// <summary>The owner decides which items cannot be chosen.</summary>
    public Func<ItemSlot, bool>? CheckDimmedCallback { get; set; }

    /// <summary>Runs after a slot was filled.</summary>
    public Action<ItemSlot, t_item>? SetSlotDataCallback { get; set; }

    /// <summary>Prepares the grid, once; another list comes with <see cref="OnRefreshList(List{t_equip_item}, bool)"/>.</summary>
    /// <param name="bCompareValue">Slots say whether the item is better than what is worn.</param>
    public void Init(
        int ItemCountPerRow, List<t_equip_item> invenList, List<t_consume_item> invenConsumeList,
        ItemSlot.OnClickDelegate? clickCallback, bool bCompareValue, bool bSmallSlot, bool showNewItemNoti) => Unbuilt.Tell();

    public void Init(
        int ItemCountPerRow, List<t_consume_item> invenConsumeList, ItemSlot.OnClickDelegate? clickCallback, bool bCompareValue, bool bSmallSlot) => Unbuilt.Tell();

    /// <param name="bResetPos">Scrolls back to the start.</param>
    public void OnRefreshList(List<t_equip_item> invenList, bool bResetPos) => Unbuilt.Tell();

    public void OnRefreshList(List<t_consume_item> invenList, bool bResetPos) => Unbuilt.Tell();

    public void OnRefreshList(List<t_costume_equip_item> invenList, bool bResetPos) => Unbuilt.Tell();

    /// <summary>Lays the rows out now.</summary>
    public void UpdateListView() => Unbuilt.Tell();

    /// <summary>Fills the slot of an item anew, if it is shown.</summary>
    public void RefreshSlot(ItemUid itemUId) => Unbuilt.Tell();

    /// <summary>Marks the one item that all is about; 0 takes the mark away.</summary>
    /// <param name="slot">Its slot, which changes at once; the others follow later in the frame.</param>
    public void SetMaindItemUID(ulong item_uid, ItemSlot? slot) => Unbuilt.Tell();

    /// <summary>Marks an item as material.</summary>
    public void AddSubItemSlot(ulong item_uid, ItemSlot? slot) => Unbuilt.Tell();

    public void RemoveSubItemSlot(ulong item_uid, ItemSlot? slot) => Unbuilt.Tell();

    /// <summary>Takes the marks of chosen items away.</summary>
    public void ClaerSelectItemSlot() => Unbuilt.Tell();

    /// <summary>Takes all marks away.</summary>
    public void ClearAllSelected() => Unbuilt.Tell();
}
