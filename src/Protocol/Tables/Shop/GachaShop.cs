namespace TBL.Shop;

/// <summary>A gacha for sale.</summary>
[Sheet]
public sealed partial class GachaShop
{
    [Key] public readonly int GachaShopID;
    public readonly bool isNew;
    public readonly int ShopSubGroupID;
    public readonly eGachaShopSubType GachaShopSubType;
    public readonly eShopGuardianGachaType GuardianGachaType;
    public readonly short GeneralGachaCount;
    public readonly int Description;
    public readonly int SubstanceText;
    public readonly int ReplaceListText;
    public readonly eShopPurchaseLimitType PurchaseLimitType;
    public readonly short LimitQuantity;
    public readonly bool MultiPurchase;
    public readonly bool MailSendType;
    public readonly eCostType UseCostType;
    public readonly int UseCostValue;
    public readonly int DiscountCostValue;
    public readonly int Mileage;
    public readonly int GatchaRandomGroup;
    public readonly string ImagePath;
    public readonly int RefEventTypeID;
    public readonly int RefEventID;
}
