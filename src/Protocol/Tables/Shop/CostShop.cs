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
    public readonly eCostType GetCostType;
    public readonly int GetCostValue;
    public readonly int Title;
    public readonly int SubstanceText;
    public readonly string ImagePath;
    public readonly int RefEventTypeID;
    public readonly int RefEventID;
}
