namespace TBL.Shop;

/// <summary>A package for reaching levels.</summary>
[Sheet]
public sealed partial class EventLevelUpPackage
{
    [Key] public readonly int PackageShopID;
    /// <summary>Kind of purchase limit.</summary>
    public readonly eShopPurchaseLimitType PurchaseLimitType;
    /// <summary>Purchases allowed per limit period.</summary>
    public readonly short LimitQuantity;
    /// <summary>Currency of the price.</summary>
    public readonly eCostType UseCostType;
    public readonly int UseCostValue;
    /// <summary>Discounted price.</summary>
    public readonly int DiscountCostValue;
    /// <summary>Shop mileage earned by one purchase.</summary>
    public readonly int Mileage;
    /// <summary>Text id of the product name (buy popup).</summary>
    public readonly int Description;
    /// <summary>Text id of the product description (detail view).</summary>
    public readonly int SubstanceText;
    /// <summary>Icon sprite name.</summary>
    public readonly string ImagePath;
    public readonly int RefEventTypeID;
    /// <summary>Id of the default level-up package that sells this product.</summary>
    public readonly int RefEventID;
}
