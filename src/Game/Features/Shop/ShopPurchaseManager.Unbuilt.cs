namespace Game;

/// <summary>Buys what the shop offers.</summary>
public static partial class ShopPurchaseManager
{
    /// <summary>How much of a limited product was bought in the present period.</summary>
    public static int GetPurchaseLimitCount(eShopPurchaseLimitType limitType, eCashShopCategoryType shopCategoryType, int shopId) => Unbuilt.Answer(0);

    /// <param name="openPopup">Asks first.</param>
    public static void TryItemShopBuy(ShopProductData productData, bool openPopup) => Unbuilt.Tell();
}
