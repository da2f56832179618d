namespace Game;

/// <summary>Buys what the shop offers.</summary>
public static partial class ShopPurchaseManager
{
    /// <summary>How much of a limited product was bought in the present period.</summary>
    public static int GetPurchaseLimitCount(eShopPurchaseLimitType limitType, eCashShopCategoryType shopCategoryType, int shopId) => Unbuilt.Answer(0);

    /// <summary>Buys without a way to the shop, after a question.</summary>
    public static void InstantPurchase(int instantPurchaseID, int count, Action<int>? buyCallBack) => Unbuilt.Tell();

    public static void TryInstantPurchase(int instantPurchaseID, int count) => Unbuilt.Tell();

    /// <param name="openPopup">Asks first.</param>
    public static void TryItemShopBuy(ShopProductData productData, bool openPopup) => Unbuilt.Tell();
}
