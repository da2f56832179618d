using DB;
using DB.game;
using TBL.Shop;
using static Game.QXEventTriggerType;

namespace Game;

// Products that give something for free today.
public static partial class GameNotificationManager
{
    /// <summary>Finds them anew: free draws that are left, and packages that pay every day.</summary>
    public static void UpdateShopNotification()
    {
        New.Products.Clear();
        foreach (var offer in ShopOffer.OfCategory(eCashShopCategoryType.GachaShop))
            if (IsFreeAgain(offer)) New.Products.Add((offer.shopCategory, offer.shopSubGroupId, offer.shopId));
        foreach (var package in MonthlyAmountShop.Array_)
            if (RecordHost.Player.monthly_amount_list.Find(bought => bought.monthly_amount_shop_id == package.MonthlyAmountShopID) is { } bought && IsDue(bought))
                New.Products.Add((eCashShopCategoryType.MonthlyAmountShop, package.ShopSubGroupID, package.MonthlyAmountShopID));
        Tell(ShopNotificationUpdate);
    }

    public static void AddShopNotification(eCashShopCategoryType categoryType, int shopSubGroupId, int shopdId)
    {
        if (categoryType == eCashShopCategoryType.None || shopSubGroupId <= 0 || New.Products.Contains((categoryType, shopSubGroupId, shopdId))) return;
        New.Products.Add((categoryType, shopSubGroupId, shopdId));
        Tell(ShopNotificationUpdate);
    }

    public static void RemoveShopNotification(eCashShopCategoryType categoryType, int shopSubGroupId, int shopdId)
    {
        if (New.Products.Remove((categoryType, shopSubGroupId, shopdId))) Tell(ShopNotificationUpdate);
    }

    public static bool ShowShopNotification() => New.Products.Count > 0;

    /// <summary>A tab of the shop.</summary>
    public static bool ShowShopNotification(eCashShopCategoryType shopCategoryType) => New.Products.Exists(product => product.Category == shopCategoryType);

    /// <summary>A product, or with a number below 1 any of its group. Groups belong to one category each.</summary>
    public static bool ShowShopNotification(eCashShopCategoryType shopCategoryType, int groupId, int shopId) =>
        New.Products.Exists(product => product.SubGroup == groupId && (shopId < 1 || product.Product == shopId));

    /// <summary>What can be had once only would shine for ever.</summary>
    private static bool IsFreeAgain(ShopOffer offer) =>
        offer.costValue == 0 && offer.purchaseLimitType.PeriodAt(NetworkDevice.Now) != null
        && ShopPurchaseManager.CountLeft(offer) > 0;

    private static bool IsDue(t_monthly_amount bought) =>
        NetworkDevice.Now.Date is var today && !bought.IsExpired(today) && bought.last_provide_date.Date != today;
}
