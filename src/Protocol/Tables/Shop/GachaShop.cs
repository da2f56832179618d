namespace TBL.Shop;

/// <summary>A gacha for sale.</summary>
[Sheet]
public sealed partial class GachaShop
{
    [Key] public readonly int GachaShopID;
    public readonly bool isNew;
    public readonly int ShopSubGroupID;
    public readonly eGachaShopSubType GachaShopSubType; // guardian gacha or item gacha
    public readonly eShopGuardianGachaType GuardianGachaType; // guardians drawn per purchase
    public readonly short GeneralGachaCount; // items drawn per purchase
    public readonly int Description; // text id of the product name
    public readonly int SubstanceText; // text id of the detail text
    public readonly int ReplaceListText; // text id of the contents text of the product's detail view
    public readonly eShopPurchaseLimitType PurchaseLimitType;
    public readonly short LimitQuantity;
    public readonly bool MultiPurchase;
    public readonly bool MailSendType;
    public readonly eCostType UseCostType;
    public readonly int UseCostValue;
    public readonly int DiscountCostValue;
    public readonly int Mileage;
    public readonly int GatchaRandomGroup; // the random group
    public readonly string ImagePath;
    public readonly int RefEventTypeID;
    public readonly int RefEventID;
}
