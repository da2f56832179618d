using DB;
using DB.game;
using TBL.Shop;

namespace Game;

// What is on sale, and how often.
public static partial class ShopUtility
{
    public static void ShowPurchaseLimitError(eShopPurchaseLimitType limitType) => Global.UIManager.OpenMsgPopup((int)limitType.RefusalOf());

    /// <summary>Whether a purchase can end the sale for good.</summary>
    public static bool IsUpdateNew(eShopPurchaseLimitType limitType) => limitType is eShopPurchaseLimitType.Server or eShopPurchaseLimitType.Character;

    /// <summary>What was bought as often as it ever may be is gone; what can be bought again tomorrow stays.</summary>
    public static bool CheckShowProduct(eCashShopCategoryType shopCategoryType, int shopId, eShopPurchaseLimitType limitType, int limitQuantity) =>
        !IsUpdateNew(limitType) || ShopPurchaseManager.GetPurchaseLimitCount(limitType, shopCategoryType, shopId) < limitQuantity;

    /// <summary>What a tab of the shop lists.</summary>
    public static IEnumerable<ShopOffer> OffersOf(eCashShopCategoryType category, int subGroupId) => ShopOffer.OfGroup(category, subGroupId)
        .Where(static offer => offer.eventId == 0 && CheckShowProduct(offer.shopCategory, offer.shopId, offer.purchaseLimitType, offer.limitQuantity));

    /// <summary>Whether a tab has something new.</summary>
    public static bool IsNew(eCashShopCategoryType categoryType, int subGroupId) => OffersOf(categoryType, subGroupId).Any(static offer => offer.IsNew);

    public static eMonthlyAmountState GetDailyRewardState(int monthlyAmountShopId) => !MonthlyAmountShop.Map_.ContainsKey(monthlyAmountShopId)
        ? eMonthlyAmountState.None
        : GetDailyRewardState(RecordHost.Player.monthly_amount_list.Find(held => held.monthly_amount_shop_id == monthlyAmountShopId));

    public static eMonthlyAmountState GetDailyRewardState(t_monthly_amount? monthlyAmount)
    {
        var today = NetworkDevice.Now.Date;
        if (monthlyAmount?.IsExpired(today) != false) return eMonthlyAmountState.AvailablePurchase;
        if (monthlyAmount.last_provide_date.Date != today) return eMonthlyAmountState.GetReward;
        return monthlyAmount.expireDate == today ? eMonthlyAmountState.MonthlyAmountExpiresSoon : eMonthlyAmountState.AlreadyGetReward;
    }
}
