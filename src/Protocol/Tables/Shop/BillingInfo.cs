namespace TBL.Shop;

/// <summary>A product as the app stores bill it.</summary>
[Sheet]
public sealed partial class BillingInfo
{
    [Key] public readonly int BillingInfoID;
    public readonly eCashShopCategoryType ShopCategory; // the category of the product
    public readonly int SubShopID; // the product's key in the sheet of that category (for example CostShopID for CostShop 10)
    public readonly int EarnVIPPoint; // VIP points that buying the product earns
    [Length(3)] public readonly eBillingShopType[] BillingShopType; // the store kinds that sell the product
    [Length(3)] public readonly string[] ProductId; // the product id in each store: entry i belongs to store kind i of BillingShopType
}
