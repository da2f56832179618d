namespace TBL.Shop;

public sealed partial class BillingInfo
{
    /// <summary>The row of a product as the store of this build calls it.</summary>
    public static BillingInfo? FindBillingInfo(string productId) =>
        Array.Find(Array_, row => row.GetProductId(TableHost.Store) is { } id && id == productId);

    public static BillingInfo? FindBillingInfo(eCashShopCategoryType shopCategoryType, int subShopId) =>
        Array.Find(Array_, row => row.ShopCategory == shopCategoryType && row.SubShopID == subShopId);

    public static int GetVipPoint(eCashShopCategoryType shopCategoryType, int subShopId) =>
        FindBillingInfo(shopCategoryType, subShopId)?.EarnVIPPoint ?? 0;
}
