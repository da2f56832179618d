namespace TBL.Shop;

/// <summary>A currency for sale.</summary>
[Sheet]
public sealed partial class CostShop
{
    [Key] public readonly int CostShopID;
    public readonly bool isNew;
    public readonly int ShopSubGroupID;
    public readonly eCostShopSubType CostShopSubType;
    public readonly eShopPurchaseLimitType PurchaseLimitType;
    public readonly short LimitQuantity;
    public readonly bool MultiPurchase;
    public readonly bool MailSendType;
    public readonly eCostType UseCostType;
    public readonly int UseCostValue;
    public readonly int DiscountCostValue;
    public readonly int Mileage;
    public readonly eCostType GetCostType; // the currency that the purchase gives
    public readonly int GetCostValue; // the amount of it
    public readonly int Title; // text id of the name shown for an event-linked row (a format filled with amounts and the currency's name)
    public readonly int SubstanceText; // text id of the detail text
    public readonly string ImagePath;
    public readonly int RefEventTypeID;
    public readonly int RefEventID;
}
