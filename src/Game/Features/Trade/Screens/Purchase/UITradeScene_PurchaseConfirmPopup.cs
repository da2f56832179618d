/*
 * Shows one offer with its price and buys it when the button is pressed. Show stores the goods,
 * and BuyItem checks them with CheckBuy, sends the request that fits their type and presents the
 * result in the reward popup. The window then hides and passes on whether the purchase went
 * through, which lets its opener reload the offers.
 */
using DB;
using DB.game;
using DB.trade;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>Asks before something is bought.</summary>
public sealed partial class UITradeScene_PurchaseConfirmPopup : TradeWindow
{
    private const int BuyThis = 1900000003, BuyThese = 1900000004, Bought = 64900002;
    /// <summary>
    /// Message ids for the obstacles; 0 stands for none, so no message here may have that id.
    /// </summary>
    private const int OwnOffer = 131008, TooDear = 131013, NoRoom = 131014;

    [Authored] private TradeThing _thing = null!;
    [Authored] private TextGraphic _purchaseMessage_Text = null!;
    [Authored] private UICostButton _buy_btn = null!;

    private TradeGoods _goods = null!;
    private double _shownTime;

    internal void Show(TradeGoods goods)
    {
        // Goods that are not known open no window and leave the goods stored before in place.
        if (!goods.IsKnown) return;
        (_goods, _shownTime) = (goods, Clock.UnscaledTime);
        Owner.SetActive(true);
        _thing.Show(goods);
        _purchaseMessage_Text.Text = goods.Count > 1 ? TextExtension.GetMessageText(BuyThese, goods.Count) : TextExtension.GetMessageText(BuyThis);
        _buy_btn.ShowPrice(ItemTradeManager.GetCostType(), goods.Cost);
        _buy_btn.onClickCallBack = _ => BuyItem().LeaveRunning();
    }

    /// <summary>Tells why something cannot be bought.</summary>
    private static bool CheckBuy(TradeGoods goods)
    {
        var player = RecordHost.Player;
        // Only the first obstacle is told: own offer, then lack of room, then price. With 90 in
        // hand and a cost of 100 the answer is TooDear, provided the room is there; exactly 100 is
        // enough.
        var obstacle = goods.Seller == player.character_uid ? OwnOffer : !TradeRoom.Has(goods) ? NoRoom : player.GetCostType(ItemTradeManager.GetCostType()) < goods.Cost ? TooDear : 0;
        if (obstacle != 0) Global.UIManager.OpenMsgPopup(obstacle);
        return obstacle == 0;
    }

    private async Task BuyItem()
    {
        if (Host.Current.Pointer.HasClickedOnSince(_shownTime)) return;
        // Kept in a local, because another Show during the wait would replace _goods and the wrong
        // thing would be presented.
        var goods = _goods;
        // No request is sent if the check fails.
        var isBought = CheckBuy(goods) && await Buy(goods);
        if (isBought)
        {
            ShowBought(goods);
            AppsFlyerController.Ins.Live()?.SendEventLog(AppsFlyerController.CONTENTS_TRADE_BUY);
        }
        // Hides after a failure too, with false. The window may be gone by the time the answer
        // comes.
        if (this) Hide(isBought);
    }

    /// <summary>
    /// Every type other than equipment and consumables is bought as a guardian.
    /// </summary>
    private static Task<bool> Buy(TradeGoods goods) => goods.Type switch
    {
        eTradeType.Equipment => ItemTradeManager.BuyEquipItem(goods.Uid, goods.Cost),
        eTradeType.Consume => ItemTradeManager.BuyConsumeItem(goods.Uid, goods.Cost),
        _ => ItemTradeManager.BuyGuardian(goods.Uid, goods.Cost),
    };

    private static void ShowBought(TradeGoods goods)
    {
        // Without the popup nothing is presented, but the purchase stands.
        if (Global.UIManager.OpenUI<UICommonRewardPopup>(false) is not { } popup) return;
        if (goods.Item is t_equip_item piece) popup.InitEquipItemList([piece]);
        else if (goods.Item is t_consume_item stack) popup.InitConsumeItemList([stack]);
        else popup.InitGuardianList([goods.Guardian!]);
        popup.SetTitle(Bought);
    }
}
