namespace TBL.Shop;

/// <summary>A product as the app stores bill it.</summary>
[Sheet]
public sealed partial class BillingInfo
{
    [Key] public readonly int BillingInfoID;
    /// <summary>The category of the product.</summary>
    public readonly eCashShopCategoryType ShopCategory;
    /// <summary>The product's key in the sheet of that category (for example CostShopID for CostShop 10).</summary>
    public readonly int SubShopID;
    /// <summary>VIP points that buying the product earns.</summary>
    public readonly int EarnVIPPoint;
    /// <summary>The store kinds that sell the product.</summary>
    [Length(3)] public readonly eBillingShopType[] BillingShopType;
    /// <summary>The product id in each store: entry i belongs to store kind i of BillingShopType.</summary>
    [Length(3)] public readonly string[] ProductId;
}
