namespace TBL.Shop;

/// <summary>A package for sale.</summary>
[Sheet]
public sealed partial class PackageShop
{
    [Key] public readonly int PackageShopID;
    public readonly bool isNew;
    public readonly int ShopSubGroupID;
    public readonly ePackageShopSubType PackageShopSubType;
    public readonly eShopPurchaseLimitType PurchaseLimitType;
    public readonly short LimitQuantity;
    public readonly bool MultiPurchase;
    public readonly bool MailSendType;
    public readonly eCostType UseCostType;
    public readonly int UseCostValue;
    public readonly int DiscountCostValue;
    public readonly int Mileage;
    public readonly short PackageItemGroupID;
    public readonly int Description;
    public readonly int SubstanceText;
    public readonly string ImagePath;
    public readonly int RefEventTypeID;
    public readonly int RefEventID;
}
