using TBL;
using TBL.Shop;

public static class TblShopBillingExtention
{
    /// <summary>What a store, or that of this build, calls a product; nothing if it does not sell it.</summary>
    public static string? GetProductId(this BillingInfo? self, eBillingShopType billingShopType)
    {
        if (self == null) return "";
        var store = billingShopType == eBillingShopType.None ? TableHost.Store : billingShopType;
        var index = Array.IndexOf(self.BillingShopType, store);
        return index >= 0 ? self.ProductId.ElementAtOrDefault(index) : null;
    }
}
