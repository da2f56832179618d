/*
 * Carries a consumable from its button to the server's answer. OfferUse puts up the button, and
 * OnClickUseConsumeBtn chooses by function type whether to use one, ask for a number or open other
 * contents. Consume then looks at the use type for reasons to refuse or to ask first, and
 * RequestItemUse sends the request and refreshes what is on screen. Health potions take another
 * way: they are only put on the drinking button, with no request from here.
 */
using DB;
using DB.game;
using OutGame;
using Shared;
using TBL.ClientOnlyTable;
using TBL.ItemBuff;
using TBL.ItemTable;
using UIExtension;

namespace Game;

// What using a consumable does. The table says how it is called, where it is forbidden and what is said afterwards.
public sealed partial class ItemDetailPopup
{
    private const int LastOne = 5110040, NewName = 1301000, NothingSpent = 5130000, TakeBackSkills = 5130010, StableFull = 6000280;
    private const int RoomForFewer = 911000930;
    private const int NotYet = 5120140, ToSkills = 5130020, SkillsAreFree = 5130040;
    private const string SkillPage = "UISkillPage";

    public void OnClickUseConsumeBtn()
    {
        // Without a consumable in the slot, or a table row for its use type, the click does
        // nothing.
        if (itemSlot.consumeItem is not { } item || !ItemUseFunction.Map_.TryGetValue(item.GetItemUseType(), out var use)) return;
        var ui = Global.UIManager;
        if (use.ProhibitedWorldType.Contains(Global.GameManager.IngameSetting.WorldType))
        {
            ui.OpenMsgPopup(use.ProhibitionMessagePopupID);
            return;
        }
        // Nothing is requested for a new name here; the message leads on to the popup that asks
        // for it.
        if (use.ItemUseType == eItemUseType.RequestChangeNickname)
        {
            ui.OpenMsgPopup(NewName, () => ui.OpenUI<UIChangeNickNamePopup>(true), null);
            OnClose();
            return;
        }
        // When a guard below fails, no case matches: nothing is used and the panel stays open.
        switch (item.GetItemUseFunctionType())
        {
            case eItemUseFunctionType.Once:
                Consume(item, 1);
                OnClose();
                break;
            case eItemUseFunctionType.PopupRepeat:
                // Read before the use, because the record is emptied once the stack is used up.
                var isLast = item.count <= 1;
                Consume(item, 1);
                if (!isLast) break;
                ui.OpenMsgPopup(LastOne);
                OnClose();
                break;
            case eItemUseFunctionType.AdjustQuantity when ui.GetUI<UIItemDetailWidget>() is { } widget:
                // Runs later, with the number chosen in the widget. This panel is closed by then,
                // and RequestItemUse closes the widget's popup after the answer.
                widget.OpenUseConsumeItem(item, (_, _, count) => Consume(item, count));
                OnClose();
                break;
            // The guard does the opening itself; the bag and the character's page close only if it
            // succeeded.
            case eItemUseFunctionType.ContentsOpen when Main.Instance.OpenContentsAction(use.OpenContentsID):
                CloseInventory(charClose: true, equipClose: true);
                OnClose();
                break;
        }
    }

    private void OfferUse(t_consume_item item)
    {
        var function = item.GetItemUseFunctionType();
        // A potion that is already on the drinking button gets no button here.
        if (function == eItemUseFunctionType.None || PotionSetting.IsEquippedPotion(item.item_id)) return;
        if (!ItemUseFunction.Map_.TryGetValue(item.GetItemUseType(), out var use) || use.ButtonText <= 0) return;
        if (function == eItemUseFunctionType.ContentsOpen && !Services.IsThere(use.OpenContentsID)) return;
        Offer(use.ButtonText, OnClickUseConsumeBtn, isMain: true);
    }

    /// <summary>Uses some of a stack, if what comes of it has room and the player does not mind.</summary>
    private void Consume(t_consume_item item, int count)
    {
        var (ui, player) = (Global.UIManager, RecordHost.Player);
        // The cases are tried from the top, so refusals stand before questions, and a case whose
        // guard fails lets the item go on to the next.
        switch (item.GetItemUseType())
        {
            case eItemUseType.Potion:
                UseEquipPotion(item);
                return;
            // Stands before the quick places, so a tonic that is still cooling is refused there,
            // too.
            case eItemUseType.GroupBuff when ItemBuff.Map_.TryGetValue(item.item_id, out var tonic) && QuickBuffPotionManager.IsCooling(tonic):
                ui.OpenMsgPopup(NotYet, null, null, TextExtension.GetText(item.GetName()));
                return;
            case eItemUseType.GroupBuff when QuickBuffPotionManager.ArePlacesShown && QuickBuffPotionManager.FindUseBuffItemData(item.item_id, out var place) is not null:
                QuickBuffPotionManager.UseBuffPotion(item.item_id, place);
                return;
            // With 10 wanted and room for 4, the player is asked whether to open 4. Room for all
            // 10 matches neither box case and goes straight to the request.
            case eItemUseType.RandomNormalBox when CountWithRoom(item, count) is > 0 and var some && some < count:
                ui.OpenMsgPopup(RoomForFewer, null, () => RequestItemUse(item, some).LeaveRunning(), some);
                return;
            case eItemUseType.RandomNormalBox when CountWithRoom(item, count) == 0:
            case eItemUseType.PackageItem when PackageItem.Map_.TryGetValue(item.item_id, out var package)
                && player.CheckInventoryIsFull(package.Item, package.Quantity, package.ClassItemGroupID.Count(static group => group > 0)):
                ui.OpenMsgPopup((int)eSERVER_ERROR.NO_MORE_ITEM_SLOT);
                return;
            case eItemUseType.RandomGuardianBox when player.CheckGuardianInventoryIsFull(count):
                ui.OpenMsgPopup(StableFull);
                return;
            // Both kinds of spent points count; only when their sum is 0 is there nothing to take
            // back.
            case eItemUseType.SkillPointInitialize when player.skillPoint.use_point + player.skillPoint.etc_use_point == 0:
                ui.OpenMsgPopup(NothingSpent);
                return;
            case eItemUseType.SkillPointInitialize:
                ui.OpenMsgPopup(TakeBackSkills, null, () => ForgetSkills(item, count).LeaveRunning());
                return;
            // Asks before a buff that still runs is used again. Without a running buff, or with no
            // question in the table, it is used at once. OnClickUseConsumeBtn has already found
            // the row that is indexed here.
            case eItemUseType.GroupBuff when FindAtWork(item) is { } running && ItemUseFunction.Map_[eItemUseType.GroupBuff].UsingConfirmMessagePopup is > 0 and var question:
                ui.OpenMsgPopup(question, null, Go, TextExtension.GetText(item.GetName()), running.buffName);
                return;
        }
        Go();

        void Go() => RequestItemUse(item, count).LeaveRunning();
    }

    /// <summary>How many boxes can be opened whatever lies in them. The last one of a stack leaves its own place.</summary>
    private static int CountWithRoom(t_consume_item boxes, int wanted)
    {
        // A box without a row in the table is not held back; the whole number passes.
        if (!RandomNormalBox.Map_.TryGetValue(boxes.item_id, out var box)) return wanted;
        // Starts at the full number and takes one box off until the places needed are free. If all
        // 5 boxes of a stack of 5 need 3 places, only 2 are asked for, since the stack's own place
        // comes free; for 4 of the 5 nothing is deducted.
        var player = RecordHost.Player;
        while (wanted > 0 && player.PlacesForDraws(box.ItemDropID, wanted) is > 0 and var places && player.CheckInventoryIsFull(places - (wanted == boxes.count ? 1 : 0))) wanted--;
        return wanted;
    }

    /// <summary>Puts a health potion on the button with which one drinks.</summary>
    private static void UseEquipPotion(t_consume_item potion)
    {
        // If the setting is not taken, the button, the message and the bag stay as they are.
        if (!PotionSetting.SetEquippedPotion(potion.item_id)) return;
        Global.UIManager.FindChildHUD<IngameControlWidget>(eHUDName.Controller)?.ChangePotionItem(potion.item_id);
        TellOfUse(eItemUseType.Potion, TextExtension.GetText(potion.GetName()));
        (Global.UIManager.GetUI(nameof(UIInventoryEquipPage)) as UIInventoryEquipPage)?.RefreshInventory(true);
    }

    private static void TellOfUse(eItemUseType kind, object what)
    {
        // Kinds without a row or with no positive message id are used silently.
        if (ItemUseFunction.Map_.GetValueOrDefault(kind)?.UsingMessagePopup is > 0 and var message) Global.UIManager.OpenMsgPopup(message, null, null, what);
    }

    /// <summary>What a potion of the same kind still does.</summary>
    private static BuffInfo? FindAtWork(t_consume_item potion) =>
        ItemBuff.Map_.TryGetValue(potion.item_id, out var buff) ? OwnPlayer.Current?.Battle.GetBuffStatByItem(buff) : null;

    private async Task ForgetSkills(t_consume_item scroll, int count)
    {
        // The request is handed over as a function, so that Follow decides when it runs. On false
        // no message follows.
        if (!await ForgottenSkills.Follow(() => RequestItemUse(scroll, count))) return;
        var ui = Global.UIManager;
        // The page is offered only if it is drawn and the game mode leads to it, as main menu or
        // by shortcut; otherwise the player is merely told.
        var canGoThere = ui.IsDrawn(SkillPage) && Global.GameManager.IngameSetting.TblGameMode is { } mode && (mode.IsMainMenu || mode.ShortCutButton.Contains(SkillPage));
        if (canGoThere) ui.OpenMsgPopup(ToSkills, null, () => ui.OpenUIScene(SkillPage, true));
        else ui.OpenMsgPopup(SkillsAreFree);
    }

    /// <summary>False when the server refused.</summary>
    private async Task<bool> RequestItemUse(t_consume_item item, int count)
    {
        // The answer empties the record of a stack that is used up.
        var (uid, id, name, kind, function) = (item.item_uid, item.item_id, item.GetName(), item.GetItemUseType(), item.GetItemUseFunctionType());
        if (!await Requests.Ask(server => server.ItemUse(new ItemUIDInfo { item_uid = uid, item_count = (short)count }))) return false;
        var ui = Global.UIManager;
        if (kind == eItemUseType.GroupBuff) QuickBuffPotionManager.RefreshBuffItem(isInit: false);
        if (kind == eItemUseType.SkillPoint) Global.EventTriggerManager.TriggerEvent(QXEventTriggerType.SkillPointUpdate);
        // VIP items name the points gained, so 3 items of 50 points tell of 150; the others give
        // their name.
        TellOfUse(kind, VIPPoint.Map_.TryGetValue(id, out var points) ? points.VIPPointValue * count : TextExtension.GetText(name));
        (ui.GetUI(nameof(UIInventoryEquipPage)) as UIInventoryEquipPage)?.RefreshInventory(false);
        if (function == eItemUseFunctionType.AdjustQuantity && ui.GetUI<UIItemDetailWidget>() is { } widget) widget.CloseUseConsumePopup();
        // During the wait the panel may have been destroyed, closed or given another item. Its
        // slot is then left alone, but the use has still succeeded.
        if (this.Live() is null || !Owner.ActiveSelf || _itemuID != uid) return true;
        // What is left of the stack is drawn anew; a stack that is gone closes the panel.
        if (RecordHost.Player.consume_inventory.Find(stack => stack.item_uid == uid) is { } left) itemSlot.SetItemSloatData(left, false, null);
        else OnClose();
        return true;
    }
}
