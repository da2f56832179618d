/*
 * Carries out what the buttons of the item panel offer. Wearing, taking off and dismantling run
 * through Change, which awaits the request and then refreshes the pages that show the item. The
 * forge buttons run through OpenForge, which checks whether the workshop may be used before it
 * replaces the inventory.
 */
using DB;
using DB.game;
using TBL.ClientOnlyTable;

namespace Game;

public sealed partial class ItemDetailPopup
{
    private const int TooYoung = 5110060, TakeApartQuestion = 5500000, ForgeClosed = 7202000;

    public void OnEquipButton()
    {
        // Looked up in the player's record at the press, so a piece that is gone by then, or has
        // no table row, does nothing.
        if (RecordHost.Player.FindEquipItem(_itemuID) is not { tbl_equip: { } row }) return;
        // With a required level of 30, 29 is turned away and 30 passes.
        if (RecordHost.Player.character.level < row.RequireLv)
        {
            Global.UIManager.OpenMsgPopup(TooYoung);
            OnClose();
            return;
        }
        Change(uid => ItemMananger.RequestEquipItem(uid, false)).LeaveRunning();
        // Goes out behind the request, so that the others are told of the new look.
        Global.NetworkDevice.GetMultiGameServerPrx().Value?.ChangeEquipmentNotify();
    }

    public void OnClickCostumeEquipBtn() => Change(ItemMananger.RequestCostumeEquipItem).LeaveRunning();

    public void OnClickCostumeUnEquipBtn() => Change(ItemMananger.RequestCostumeUnEquipItem).LeaveRunning();

    public void OnClickCostumeDismantleBtn() =>
        Global.UIManager.OpenMsgPopup(TakeApartQuestion, null, () => Change(ItemMananger.RequestCostumeDismantle).LeaveRunning());

    public void OnClickSellEquipBtn()
    {
        // A piece whose option opening is still pending is not put up for sale.
        if (itemSlot.Item is { } piece && !ItemMananger.CheckItemOptionOpenPending(piece.item_uid, true)) UIItemSellPopup.Ask([piece], piece.GetSellCostGold());
    }

    public void OnClickSellConsumeBtn()
    {
        if (itemSlot.consumeItem is not { } item || Global.UIManager.GetUI<UIItemDetailWidget>() is not { } widget) return;
        widget.OpenSellConsumeItem(item);
        OnClose();
    }

    public void OnEnchant() => OpenForge<UIItemEnchantScene>(static (anvil, piece) => anvil.SetMainItemSlot(piece));

    public void OnOptionOpen() => OpenForge<UIItemOptionOpenScene>(static (options, piece) => options.SetMainItemSlot(piece));

    public void OnGemEquip() => OpenForge<UIItemGemEquipment>(static (gems, piece) => gems.SelectEquipmentItem(piece));

    public void OnGemSocketChange() => OpenForge<UIItemGemSocketChange>(static (sockets, piece) => sockets.SelectEquipmentItem(piece));

    /// <summary>Asks for a change of the item, shows what it did to the character, and closes the panel, which tells of the item as it was.</summary>
    private async Task Change(Func<ItemUid, Task<bool>> request)
    {
        // Both are read before the wait: afterwards the panel may show another item, and the
        // values would already include the change.
        var (uid, before) = (_itemuID, ItemMananger.GetEquipOptionValue());
        // After a failed request the pages stay as they are and the panel stays open.
        if (!await request(uid)) return;
        var ui = Global.UIManager;
        (ui.GetUI(nameof(UIInventoryCharPage)) as UIInventoryCharPage)?.ChangeStat(before);
        if (ui.GetUI(nameof(UIInventoryEquipPage)) is UIInventoryEquipPage bag)
        {
            bag.RefreshInventory(false);
            bag.ChangeStat(before);
        }
        // During the wait the panel may have been destroyed, hidden or given another item, and
        // then it must not be closed on behalf of the old one.
        if (this.Live() is not null && Owner.ActiveSelf && _itemuID == uid) OnClose();
    }

    private void OpenForge<T>(Action<T, t_equip_item> begin) where T : ForgeContentWidget
    {
        var ui = Global.UIManager;
        // The class name is the key of this check, so renaming a workshop class changes what is
        // looked up.
        if (ContentsOpenManager.GetContentsOpenStatus(typeof(T).Name, false) == ContentsOpenStatus.NotOpen)
        {
            ui.OpenMsgPopup(ForgeClosed);
            return;
        }
        // A kind of equipment without a row in the prohibition table stops here without a message,
        // so whatever is to be forged needs a row, even if no world is prohibited.
        if (itemSlot.Item is not { } piece || !EquipItemForgeProhibition.Map_.TryGetValue(piece.GetEquipSlot(), out var rule)) return;
        if (rule.ProhibitedWorldType.Contains(Global.GameManager.IngameSetting.WorldType))
        {
            ui.OpenMsgPopup(rule.ProhibitionMessagePopupID);
            return;
        }
        if (UIForgePage.OpenContent<T>() is { } workshop) begin(workshop, piece);
        CloseInventory(charClose: true, equipClose: true);
        ui.CloseUI<UIItemDetailWidget>(false);
    }
}
