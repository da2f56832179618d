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
    // The package's content group: the PackageShopItemGroup rows whose PackageShopItemGroupID equals it.
    public readonly short PackageItemGroupID;
    /// <summary>Text id of the product name.</summary>
    public readonly int Description;
    /// <summary>Text id of the detail text.</summary>
    public readonly int SubstanceText;
    public readonly string ImagePath;
    public readonly int RefEventTypeID;
    public readonly int RefEventID;
}
