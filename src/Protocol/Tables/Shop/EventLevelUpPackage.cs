namespace TBL.Shop;

/// <summary>A package for reaching levels.</summary>
[Sheet]
public sealed partial class EventLevelUpPackage
{
    [Key] public readonly int PackageShopID;
    public readonly eShopPurchaseLimitType PurchaseLimitType;
    public readonly short LimitQuantity;
    public readonly eCostType UseCostType;
    public readonly int UseCostValue;
    public readonly int DiscountCostValue;
    public readonly int Mileage;
    public readonly int Description;
    public readonly int SubstanceText;
    public readonly string ImagePath;
    public readonly int RefEventTypeID;
    public readonly int RefEventID;
}
