/*
 * Binds the page's buttons and carries out what they start: wearing the best equipment, selling,
 * merging stacks and enlarging the bag. BindDeeds connects them when the page opens, and
 * ShowFunctions sets which are seen and what they say, from the main tab and the selling mode.
 * Requests to the server run on after the click, so code behind an await checks that the page
 * still exists before it touches it.
 */
using DB;
using DB.game;
using Engine.UI;
using Shared;
using TBL.ItemTable;
using TBL.PlayerTable;
using UIExtension;

namespace Game;

// What can be done with all of it at once.
public sealed partial class UIInventoryEquipPage
{
    private const int WearBest = 110256, ChooseForSale = 110186, Sell = 110223, StopSelling = 150048;
    private const int NoMoreRoom = 6000080, MoreRoom = 7201000;

    [Authored] private SceneObject mainFunctionBtns = null!;
    [Authored] private Button autoEquipButton = null!;
    [Authored] private TextGraphic button1_text = null!;
    [Authored] private SceneObject autoEquipNotiObj = null!;
    [Authored] private Button arrangeButton = null!;
    [Authored] private Button allSaleButton = null!;
    [Authored] private TextGraphic button2_text = null!;
    [Authored] private Button closeButton = null!;

    private void BindDeeds()
    {
        autoEquipButton.OnClick.Set(OnEquipButtonClick);
        allSaleButton.OnClick.Set(OnSaleButtonClick);
        arrangeButton.OnClick.Set(OnArrangeButtonClick);
        slotSizeButton.OnClick.Set(OnInventoryExtension);
        inventorySortingButton.OnClick.Set(OnOpenSortingPopup);
    }

    /// <summary>
    /// Reads MainTabType and _bOpenSellPopup, so whoever changes one of them has to call this
    /// afterwards, as OnChangeInvenType and SetSelling do.
    /// </summary>
    private void ShowFunctions()
    {
        mainFunctionBtns.Show(MainTabType != eInvenTabType.CostumeAll);
        // While selling, the same button picks things for sale, so it also shows on tabs where
        // nothing can be worn.
        autoEquipButton.Show(_bOpenSellPopup || MainTabType == eInvenTabType.EquipAll);
        // The "or" joins two patterns, not two conditions, so selling hides the button on both
        // tabs.
        arrangeButton.Show(!_bOpenSellPopup && MainTabType is eInvenTabType.Gem or eInvenTabType.ConsumeAll);
        button1_text.SetText(_bOpenSellPopup ? ChooseForSale : WearBest);
        button2_text.SetText(_bOpenSellPopup ? StopSelling : Sell);
    }

    private void _SetAutoEquipNotiObj(params object[] args)
    {
        // Cleared here, or OnFrame would repeat the search every frame.
        _isDotStale = false;
        // The search for better equipment stands last, so it runs only on the equipment tab
        // outside of selling.
        autoEquipNotiObj.Show(!_bOpenSellPopup && MainTabType == eInvenTabType.EquipAll && RecordHost.Player.CanAutoEquip(out _));
    }

    private void OnEquipButtonClick()
    {
        if (_bOpenSellPopup) Tray?.AutoSelect(_pieces, _stacks);
        else if (RecordHost.Player.CanAutoEquip(out var best)) RequestEquipItem(best).LeaveRunning();
    }

    private async Task RequestEquipItem(List<ItemUid> equipItemList)
    {
        // Taken before the request goes out, as the worn items have changed by the time the
        // character page compares.
        var before = ItemMananger.GetEquipOptionValue();
        var request = ItemMananger.RequestEquipItem(equipItemList, false);
        // Goes out behind the request, so that the others are told of the new look.
        Global.NetworkDevice.GetMultiGameServerPrx().Value?.ChangeEquipmentNotify();
        await request;
        if (this) ChangeStat(before);
        (Global.UIManager.GetUI(nameof(UIInventoryCharPage)) as UIInventoryCharPage)?.ChangeStat(before);
    }

    /// <summary>
    /// Looks first whether anything can be merged, which spares the server a request that would
    /// change nothing.
    /// </summary>
    private void OnArrangeButtonClick()
    {
        if (CheckArrangeItem()) ArrangepItem().LeaveRunning();
        else Global.UIManager.OpenMsgPopup((int)eSERVER_ERROR.NO_MORE_ARRANGE_INVENTORY);
    }

    private async Task ArrangepItem()
    {
        if (!await Requests.Ask(server => server.ArrangeConsumeInventory()) || !this) return;
        OnItemDetailPopupClose();
        RefreshInventory(true);
    }

    /// <summary>Whether two stacks of one kind have room.</summary>
    private static bool CheckArrangeItem()
    {
        // Holds the kinds already met with a stack that is not full. With a limit of 100, stacks
        // of 40 and 100 give false, as only the 40 is added; 40 and 30 give true, because the
        // second Add of the same ID fails. Stacks without a row are passed over.
        var half = new HashSet<int>();
        return RecordHost.Player.consume_inventory.Exists(stack => stack.tbl_item is { } row && stack.count < row.Stack && !half.Add(row.ID));
    }

    private void OnInventoryExtension()
    {
        // An empty table ends it here. The last row is taken as the limit, so the rows have to
        // rise by AddCount.
        if (InventoryExpand.Array_ is not [.., var last]) return;
        if (RecordHost.Player.character.inventory_expansion_count >= last.AddCount) Global.UIManager.OpenMsgPopup(NoMoreRoom);
        else if (Global.UIManager.OpenUI<UIInventoryExtensionPopup>(false) is { } popup) popup.OnExtensionFinish = OnExtended;
    }

    private void OnExtended()
    {
        Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.UpdateInventory);
        Global.UIManager.CloseUI<UIInventoryExtensionPopup>(false);
        Global.UIManager.OpenMsgPopup(MoreRoom);
        // The event only marks the list as stale for a later frame; this shows the new room at
        // once.
        if (this) ShowRoom();
    }
}
