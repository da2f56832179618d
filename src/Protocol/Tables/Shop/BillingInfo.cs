namespace TBL.Shop;

/// <summary>A product as the app stores bill it.</summary>
[Sheet]
public sealed partial class BillingInfo
{
    [Key] public readonly int BillingInfoID;
    public readonly eCashShopCategoryType ShopCategory;
    public readonly int SubShopID;
    public readonly int EarnVIPPoint;
    [Length(3)] public readonly eBillingShopType[] BillingShopType;
    [Length(3)] public readonly string[] ProductId;
}
