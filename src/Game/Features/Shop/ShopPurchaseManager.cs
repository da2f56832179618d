/*
 * Carries a shop product from the wish to buy it to the display of what it gave. TryItemShopBuy
 * either opens the window that asks, whose confirmation calls it again without the question, or
 * checks the product and sends the request. IsValid_Purchase runs the checks in order and stops at
 * the first refusal. The answer of the server then drives notifications, the caller's callback,
 * the reward window and the event rankings. The limit helpers, IsStaffed and Refuse also serve
 * code outside this path, such as the daily claim of monthly packages.
 */
using DB;
using TBL.CostTable;
using TBL.RewardTable;
using TBL.Shop;
using UIExtension;

namespace Game;

/// <summary>The one way in which the player buys something: asked, checked, sent, and shown.</summary>
public static partial class ShopPurchaseManager
{
    private const int ByMail = 5100090, GuardiansFull = 6000280, PurseFull = 9000053, PackageBegins = 15000020, NobodySells = 5110160, NobodyHere = 5110170;

    private static eCashShopCategoryType Monthly => eCashShopCategoryType.MonthlyAmountShop;

    /// <summary>How often a product was bought in the present period of its limit.</summary>
    public static int GetPurchaseLimitCount(eShopPurchaseLimitType limitType, eCashShopCategoryType shopCategoryType, int shopId) =>
        PurchaseLimits.Count(RecordHost.Player, Global.DataManager.SharedTable, limitType, shopCategoryType, shopId, NetworkDevice.Now);

    /// <param name="openPopup">Asks first.</param>
    public static void TryItemShopBuy(ShopProductData productData, bool openPopup)
    {
        if (!openPopup)
        {
            // Each purchase through this method passes here, confirmed in the window or not, so
            // the checks run against the player's state at the moment of sending.
            if (IsValid_Purchase(productData)) RequestItemShopBuy(productData).LeaveRunning();
        }
        else if (Global.UIManager.OpenUI<UIShopBuyItemPopup>(false) is { } popup)
        {
            popup.SetData(productData);
            // Confirming reads the same productData again, so a purchaseCount changed while the
            // window is open is the one that is checked and sent.
            popup.confirmCallback = () => TryItemShopBuy(productData, false);
            productData.showPopupCallback.SafeDispatch(popup);
        }
    }

    /// <summary>Whether all is well that the player can know; if not, he is told.</summary>
    public static bool IsValid_Purchase(ShopProductData productData)
    {
        if (!IsStaffed()) return false;
        // The price is multiplied as long, since a large count can leave the range of int: 30,000
        // times 100,000 is 3,000,000,000, above 2,147,483,647. CanPay tells the player itself when
        // he has too little.
        if (!ShopUtility.CanPay(productData.useCostType, (long)productData.costValue * productData.purchaseCount)) return false;
        // What comes by mail needs no room now, so a full inventory does not stop it.
        if (!productData.IsMailSend && !HasRoomFor(productData)) return false;
        // Without a callback the result is null, not false, and the purchase goes on. A callback
        // that returns false must tell the player why, as no message is shown here.
        if (productData.checkItemBuyCallback?.Invoke(productData) == false) return false;
        // With a limit of 5 and 3 already bought, CountLeft gives 2: a purchaseCount of 2 passes
        // and 3 is refused. A product without a limit has int.MaxValue left.
        if (IsWithinLimit(productData)) return true;
        ShopUtility.ShowPurchaseLimitError(productData.purchaseLimitType);
        return false;
    }

    /// <summary>Whether so many pieces more may be bought in the present period.</summary>
    public static bool IsWithinLimit(ShopProductData product) => product.purchaseCount <= CountLeft(product);

    /// <summary>How many pieces more may be bought in the present period.</summary>
    public static int CountLeft(ShopOffer offer) => offer.purchaseLimitType == eShopPurchaseLimitType.None
        ? int.MaxValue : Math.Max(0, offer.limitQuantity - GetPurchaseLimitCount(offer.purchaseLimitType, offer.shopCategory, offer.shopId));

    /// <summary>Shows what a purchase gave, or that it comes by mail.</summary>
    public static void ShowShopRewardPopup(ShopProductData productData)
    {
        if (productData.IsMailSend) Global.UIManager.OpenMsgPopup(ByMail);
        else ShowShopRewardPopup(productData.rewardInfo, productData.purchaseCount);
    }

    public static void ShowShopRewardPopup(ShopRewardInfo? rewardInfo, int purchaseCount)
    {
        if (rewardInfo != null) Global.UIManager.OpenUI<UICommonRewardPopup>(false)?.InitRewardList(rewardInfo, purchaseCount);
    }

    private static Task RequestItemShopBuy(ShopProductData product) => Requests.Ask(
        server => server.ItemShopBuyItem(product.shopCategory, product.shopId, product.purchaseCount),
        reply =>
        {
            GameNotificationManager.UpdateShopNotification();
            // The caller hears the answer before any window about the purchase opens here.
            product.successCalblack.SafeDispatch(reply, product);
            // A monthly package only announces that it begins, since its shares are claimed day by
            // day through TryMonthlyAmountItem. Draws from GachaShop open no reward window here.
            if (product.shopCategory == Monthly) Global.UIManager.OpenMsgPopup(PackageBegins);
            else if (product.shopCategory != eCashShopCategoryType.GachaShop) ShowShopRewardPopup(product);
            // Two separate rankings: this one counts Cash that was bought, the next one Cash that
            // was spent. One purchase can touch both, so neither excludes the other.
            if (product.row is CostShop { GetCostType: eCostType.Cash }) Global.EventRewardManager.RefreshEventRankingList(eChargingAccumulationType.ChargingCash);
            if (product.useCostType == eCostType.Cash) Global.EventRewardManager.RefreshEventRankingList(eChargingAccumulationType.UsingCash);
        },
        onFailure: static () =>
        {
            if (Global.Instance is { LocalServer: true }) Global.UIManager.OpenMsgPopup(NobodySells);
        });

    /// <summary>Whoever gathers in a party's room has left the channel that sells. He may look around.</summary>
    private static bool IsStaffed() => !Global.IsInGame || Global.NetworkDevice.GetMultiGameServerPrx().Value is not null || Refuse(NobodyHere);

    /// <summary>
    /// Checks room for the whole purchase, contents times pieces, and tells the player what is
    /// full. True means that nothing here speaks against it, which includes products without reward
    /// contents.
    /// </summary>
    private static bool HasRoomFor(ShopProductData product)
    {
        var (player, pieces, contents) = (RecordHost.Player, product.purchaseCount, product.rewardInfo);
        if (contents == null || product.shopCategory == Monthly) return true;
        var guardians = contents.IsRandomGacha ? contents.gachaGuardianGetCount : contents.guardianIdList.Count;
        if (guardians > 0 && player.CheckGuardianInventoryIsFull(guardians * pieces)) return Refuse(GuardiansFull);
        // A random draw has no known parts, so only the number of items it will give is checked,
        // and the loop over parts is not reached. A draw that gives no items needs no room.
        if (contents.IsRandomGacha) return contents.gachaItemGetCount == 0 || !player.CheckInventoryIsFull(contents.gachaItemGetCount * pieces) || Refuse(NoRoom);
        foreach (var part in contents.Parts(pieces))
        {
            if (part.Kind == RewardKind.Item && player.CheckStorageIsFull(part.Id, (int)part.Count)) return Refuse(NoRoom);
            // Filling a purse exactly is allowed: with a MaxCount of 1,000 and 900 held, 100 more
            // pass and 101 are refused. A currency without a row in Cost has no ceiling here.
            if (part.Kind == RewardKind.Cost && Cost.Map_.TryGetValue((eCostType)part.Id, out var cost) && player.GetCostType(cost.CostType) + part.Count > cost.MaxCount)
                return Refuse(PurseFull, TextExtension.GetText(cost.Name));
        }
        return true;
    }

    /// <summary>
    /// Returns false each time, so that a check can show its message and fail in one expression, as
    /// in "condition || Refuse(message)".
    /// </summary>
    private static bool Refuse(int message, params object[] arguments)
    {
        Global.UIManager.OpenMsgPopup(message, null, null, arguments);
        return false;
    }
}
