/*
 * Runs the selling mode of the page, in which a click on a slot moves the item into or out of the
 * tray. OnSaleButtonClick opens the tray and enters the mode through SetSelling; to leave, it only
 * closes the tray, and CloseItemSellWidget then ends the mode. While it lasts, a change of main
 * tab is held back as long as the tray holds something.
 */
using DB.game;
using Engine.UI;

namespace Game;

// While the tray is open, a press puts an item into it or takes it out.
public sealed partial class UIInventoryEquipPage
{
    private const int TakeBackQuestion = 5101010;

    private bool _bOpenSellPopup;

    public void AddCheckItemSlot(ulong item_uid) => invenItemSlot.AddCheckItemSlot(item_uid);

    public void RemoveCheckItemSlot(ulong item_uid) => invenItemSlot.RemoveCheckItemSlot(item_uid);

    public void ClearCheckItemSlot() => invenItemSlot.ClaerCheckItemSlot();

    public void RefreshAllShownItem() => invenItemSlot.RefreshAllShownItem();

    /// <summary>The tray has closed.</summary>
    public void CloseItemSellWidget() => SetSelling(false);

    /// <summary>
    /// Looked up on each use, so the page keeps no reference to a tray that has closed.
    /// </summary>
    private static UIItemSellWidget? Tray => Global.UIManager.GetUI<UIItemSellWidget>().Live();

    private void OnSaleButtonClick()
    {
        Host.Current.Pointer.SettleClick();
        if (_bOpenSellPopup) Global.UIManager.CloseUI<UIItemSellWidget>(false);
        else if (Global.UIManager.OpenUI<UIItemSellWidget>(false) is not null) SetSelling(true);
    }

    private void SetSelling(bool isSelling)
    {
        // Set first, because ShowFunctions and RefreshInventory below read it.
        _bOpenSellPopup = isSelling;
        foreach (var toggle in mainToggles) toggle.checkSelectedToggle = isSelling ? OnCheck_ToggleSelect : null;
        // TurnForSale takes only equipment and consumables, so the costume tab is locked
        // meanwhile.
        mainToggles[Array.IndexOf(s_mainTabs, eInvenTabType.CostumeAll)].Interactable = !isSelling;
        ShowFunctions();
        OnItemDetailPopupClose();
        // Entering keeps the scroll position; leaving goes back to the start.
        RefreshInventory(!isSelling);
    }

    /// <summary>What lies in the tray would be out of sight on another tab.</summary>
    private bool OnCheck_ToggleSelect(Toggle toggle)
    {
        // With no tray or an empty one the change goes through; from one item on, the player is
        // asked.
        if (Tray is not { } tray || tray.GetSellCount() < 1) return true;
        Global.UIManager.OpenMsgPopup(TakeBackQuestion, null, () =>
        {
            // The tray is emptied before the toggle is turned on, so that this check finds nothing
            // to hold it back. Either may be gone by the time of the answer.
            if (tray) tray.OnClearList();
            if (toggle) toggle.IsOn = true;
        });
        return false;
    }

    private static void TurnForSale(ItemSlot slot)
    {
        // Held as the common base type, since a slot has either equipment or a consumable. A
        // costume leaves it null and is ignored.
        t_item? item = slot.Item;
        item ??= slot.consumeItem;
        if (Tray is not { } tray || item is null) return;
        if (tray.IsContainSellList(item.item_uid)) tray.RemoveSellList(item.item_uid);
        else tray.AddSellList(item);
        tray.RefreshList();
    }

    /// <summary>Warns of pieces that the player has put something into.</summary>
    private void OnEvent_SetSlotData(ItemSlot itemSlot, t_item item) => itemSlot.SetImportant(_bOpenSellPopup && item is t_equip_item piece && piece.IsImportant());
}
