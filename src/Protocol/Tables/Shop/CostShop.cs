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
    /// <summary>The currency that the purchase gives.</summary>
    public readonly eCostType GetCostType;
    /// <summary>The amount of it.</summary>
    public readonly int GetCostValue;
    /// <summary>Text id of the name shown for an event-linked row (a format filled with amounts and the currency's name).</summary>
    public readonly int Title;
    /// <summary>Text id of the detail text.</summary>
    public readonly int SubstanceText;
    public readonly string ImagePath;
    public readonly int RefEventTypeID;
    public readonly int RefEventID;
}
