namespace TBL.Shop;

/// <summary>A package for reaching levels.</summary>
[Sheet]
public sealed partial class EventLevelUpPackage
{
    [Key] public readonly int PackageShopID;
    public readonly eShopPurchaseLimitType PurchaseLimitType; // kind of purchase limit
    public readonly short LimitQuantity; // purchases allowed per limit period
    public readonly eCostType UseCostType; // currency of the price
    public readonly int UseCostValue;
    public readonly int DiscountCostValue; // discounted price
    public readonly int Mileage; // shop mileage earned by one purchase
    public readonly int Description; // text id of the product name (buy popup)
    public readonly int SubstanceText; // text id of the product description (detail view)
    public readonly string ImagePath; // icon sprite name
    public readonly int RefEventTypeID;
    public readonly int RefEventID; // id of the default level-up package that sells this product
}
