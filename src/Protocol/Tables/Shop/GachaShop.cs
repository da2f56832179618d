namespace TBL.Shop;

/// <summary>A gacha for sale.</summary>
[Sheet]
public sealed partial class GachaShop
{
    [Key] public readonly int GachaShopID;
    public readonly bool isNew;
    public readonly int ShopSubGroupID;
    /// <summary>Guardian gacha or item gacha.</summary>
    public readonly eGachaShopSubType GachaShopSubType;
    /// <summary>Guardians drawn per purchase.</summary>
    public readonly eShopGuardianGachaType GuardianGachaType;
    /// <summary>Items drawn per purchase.</summary>
    public readonly short GeneralGachaCount;
    /// <summary>Text id of the product name.</summary>
    public readonly int Description;
    /// <summary>Text id of the detail text.</summary>
    public readonly int SubstanceText;
    /// <summary>Text id of the contents text of the product's detail view.</summary>
    public readonly int ReplaceListText;
    public readonly eShopPurchaseLimitType PurchaseLimitType;
    public readonly short LimitQuantity;
    public readonly bool MultiPurchase;
    public readonly bool MailSendType;
    public readonly eCostType UseCostType;
    public readonly int UseCostValue;
    public readonly int DiscountCostValue;
    public readonly int Mileage;
    /// <summary>The random group.</summary>
    public readonly int GatchaRandomGroup;
    public readonly string ImagePath;
    public readonly int RefEventTypeID;
    public readonly int RefEventID;
}
