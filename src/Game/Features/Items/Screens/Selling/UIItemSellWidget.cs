/*
 * Keeps the things to be sold in _sellItemList and marks the same things in the bag. AddSellList
 * and RemoveSellList change the list and the marks but draw nothing, so RefreshList has to follow;
 * it works out price and rows through ShowList and has the bag redraw. While the tray is open it
 * listens for inventory changes, and FollowBag drops what the player no longer holds. The sell
 * button passes list and price to UIItemSellPopup, which empties the tray through OnClearList
 * after a sale.
 */
using DB;
using DB.game;
using Engine.UI;

namespace Game;

/// <summary>The tray for what the player is about to sell. It stands beside the bag, which puts things into it.</summary>
public sealed partial class UIItemSellWidget : UIWidget
{
    private const string Row = "ItemSlotSmallList", CharacterPage = nameof(UIInventoryCharPage);

    [Authored] private TextGraphic sellingPriceText = null!;
    [Authored] private Button allClearBtn = null!;
    [Authored] private Button sellBtn = null!;
    [Authored] private SceneObject selectDescObj = null!;
    [Authored] private TextGraphic sellCountTxt = null!;
    [Authored] private TextGraphic sellMaxCountTxt = null!;
    [Authored] private ListView scrollView = null!;
    /// <summary>
    /// Has to match the number of cells in a row: FillRow steps through the list by this number but
    /// fills every cell it finds, so more cells would show things twice.
    /// </summary>
    [Authored] private int itemCountPerRow = 4;
    private readonly List<t_item> _sellItemList = [];
    private long _returnGold;

    private static int MostItems => (int)eConstValue.ITEM_SELL_MAX_COUNT.GetConstValue();

    private static UIInventoryEquipPage? Bag => Global.UIManager.GetUI<UIInventoryEquipPage>().Live();

    /// <summary>False for what cannot be sold, or when the tray is full.</summary>
    public bool AddSellList(t_item Item) => Add(Item, tellsWhy: true);

    public void RemoveSellList(ulong item_uid)
    {
        Bag?.RemoveCheckItemSlot(item_uid);
        _sellItemList.RemoveAll(item => item.item_uid == item_uid);
    }

    public bool IsContainSellList(ulong item_uid) => _sellItemList.Exists(item => item.item_uid == item_uid);

    /// <summary>Fills the tray from the end of a list: equipment, or consumables where there is none.</summary>
    public void AutoSelect(List<t_equip_item> equipItemList, List<t_consume_item> consumeItemList)
    {
        IReadOnlyList<t_item> offered = equipItemList.Count > 0 ? equipItemList : consumeItemList;
        // Goes backwards until the tray is full. With 5 offered and room for 2, it takes the fifth
        // and the fourth; one that Add refuses uses up no room, and the loop goes on to the one
        // before it.
        for (var i = offered.Count - 1; i >= 0 && GetRemainSellItemCount() > 0; i--)
            if (!IsContainSellList(offered[i].item_uid)) Add(offered[i], tellsWhy: false);
        RefreshList();
    }

    public void OnClearList()
    {
        if (_sellItemList.Count == 0) return;
        _sellItemList.Clear();
        Bag?.ClearCheckItemSlot();
        RefreshList();
    }

    public int GetSellCount() => _sellItemList.Count;

    public int GetRemainSellItemCount() => MostItems - _sellItemList.Count;

    /// <summary>Shows what lies in the tray, here and in the bag.</summary>
    public void RefreshList()
    {
        ShowList();
        Bag?.RefreshAllShownItem();
    }

    public override void InitializeWidget()
    {
        base.InitializeWidget();
        scrollView.Init(0, FillRow);
        allClearBtn.OnClick.Set(OnClearList);
        sellBtn.OnClick.Set(OnClickSellBtn);
    }

    public void OnClick_Close() => Global.UIManager.CloseUI(this, false);

    protected override void OnOpenComplete()
    {
        base.OnOpenComplete();
        SetLockCharacterPage(false);
        RefreshList();
        Global.EventTriggerManager.Hear(true, QXEventTriggerType.UpdateInventory, FollowBag);
    }

    protected override void OnCloseComplete()
    {
        // The listening ends first, so that no later inventory change works on a closed tray.
        Global.EventTriggerManager.Hear(false, QXEventTriggerType.UpdateInventory, FollowBag);
        base.OnCloseComplete();
        Bag?.ClearCheckItemSlot();
        Bag?.CloseItemSellWidget();
        SetLockCharacterPage(true);
    }

    private void ShowList()
    {
        // The cast comes before the multiplication, so that the price of a large stack is reckoned
        // as a long and does not overflow an int.
        _returnGold = _sellItemList.Sum(item => (long)item.GetSellCostGold() * (item is t_consume_item stack ? stack.count : 1));
        sellingPriceText.Text = _returnGold.ToString("n0", System.Globalization.CultureInfo.InvariantCulture);
        sellCountTxt.Text = _sellItemList.Count.ToString();
        sellMaxCountTxt.Text = MostItems.ToString();
        selectDescObj.Show(_sellItemList.Count == 0);
        // Rounds up to whole rows: with 4 in a row, 5 things give (5 + 3) / 4 = 2 rows, and an
        // empty tray gives 0.
        scrollView.SetCount((_sellItemList.Count + itemCountPerRow - 1) / itemCountPerRow);
    }

    /// <summary>What was put on or drunk meanwhile is not for sale any more, and would keep all else from being sold.</summary>
    private void FollowBag(object[] args)
    {
        if (_sellItemList.Count == 0) return;
        var player = RecordHost.Player;
        var held = player.inventory.Select(static piece => piece.item_uid).Concat(player.consume_inventory.Select(static stack => stack.item_uid)).ToHashSet();
        _sellItemList.RemoveAll(item => !held.Contains(item.item_uid));
        // What has left the bag no longer has the number by which it was marked.
        Bag?.ClearCheckItemSlot();
        foreach (var item in _sellItemList) Bag?.AddCheckItemSlot(item.item_uid);
        ShowList();
    }

    private bool Add(t_item item, bool tellsWhy)
    {
        // Only the check for pending options is given tellsWhy; a full tray or a thing that cannot
        // be sold is refused here without a word.
        if (GetRemainSellItemCount() <= 0 || !item.GetIsSell() || ItemMananger.CheckItemOptionOpenPending(item.item_uid, tellsWhy)) return false;
        Bag?.AddCheckItemSlot(item.item_uid);
        _sellItemList.Add(item);
        return true;
    }

    private ListItem? FillRow(ListView list, int row)
    {
        if (row < 0 || list.NewItem(Row) is not { } shown || shown.GetComponent<ItemSlotListItem>() is not { } cells) return null;
        cells.Init();
        // With 4 in a row, row 1 shows the things at 4 to 7. Places past the end of the list come
        // as null, and Fill hides their cells.
        for (var i = 0; i < cells.mItemList.Count; i++) Fill(cells.mItemList[i], _sellItemList.ElementAtOrDefault(row * itemCountPerRow + i));
        return shown;
    }

    private void Fill(ItemSlot slot, t_item? item)
    {
        slot.Show(item is not null);
        if (item is t_equip_item piece)
        {
            slot.SetItemSloatData(piece, false, OnClick_ItemSlot, bCompareValue: true);
            slot.ShowEquipItemDetailInfo(false);
        }
        else if (item is t_consume_item stack) slot.SetItemSloatData(stack, false, OnClick_ItemSlot);
        // Runs for empty cells and consumables too, so that a cell that held an important piece
        // before loses its mark.
        slot.SetImportant(item is t_equip_item { } important && important.IsImportant());
    }

    private void OnClick_ItemSlot(ItemSlot slot, bool isOn)
    {
        RemoveSellList(slot.GetItemUid());
        RefreshList();
    }

    private void OnClickSellBtn()
    {
        if (_sellItemList.Count > 0) UIItemSellPopup.Ask(_sellItemList, _returnGold);
    }

    /// <summary>The character's page would cover the tray.</summary>
    private static void SetLockCharacterPage(bool enabled)
    {
        Global.UIManager.FindChildHUD<UIShortcutWidget>(eHUDName.Shortcut).Live()?.SetButtonInteractable(CharacterPage, enabled);
        // Locking the button does not remove a page that is already open, so it is closed as well.
        if (!enabled) Global.UIManager.CloseUI<UIInventoryCharPage>(false);
    }
}
