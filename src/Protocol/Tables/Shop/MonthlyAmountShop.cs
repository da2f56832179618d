namespace TBL.Shop;

/// <summary>A package that pays out every day.</summary>
[Sheet]
public sealed partial class MonthlyAmountShop
{
    [Key] public readonly int MonthlyAmountShopID;
    /// <summary>The product carries the new mark in the shop.</summary>
    public readonly bool isNew;
    /// <summary>Sub-group (tab) of the monthly-amount category.</summary>
    public readonly int ShopSubGroupID;
    public readonly eMonthlyAmountShopSubType MonthlyAmountShopSubType;
    /// <summary>The package can be bought now.</summary>
    public readonly bool IsOnSale;
    /// <summary>Text id of the package name.</summary>
    public readonly int Title;
    /// <summary>Text id of the package description.</summary>
    public readonly int SubstanceText;
    /// <summary>Icon sprite name of the package (buy popup).</summary>
    public readonly string RepresentIconPath;
    /// <summary>Background sprite name of the daily reward page.</summary>
    public readonly string BGImagePath;
    /// <summary>Kind of purchase limit.</summary>
    public readonly eShopPurchaseLimitType PurchaseLimitType;
    /// <summary>Purchases allowed per limit period.</summary>
    public readonly short LimitQuantity;
    /// <summary>Several units may be bought in one purchase.</summary>
    public readonly bool MultiPurchase;
    /// <summary>The purchase is delivered by mail.</summary>
    public readonly bool MailSendType;
    /// <summary>Currency of the price.</summary>
    public readonly eCostType UseCostType;
    public readonly int UseCostValue;
    /// <summary>Discounted price actually charged.</summary>
    public readonly int DiscountCostValue;
    public readonly eMailType RewardSendMailType;
    /// <summary>Shop mileage earned by one purchase.</summary>
    public readonly int Mileage;
    /// <summary>Number of days on which the package pays its daily reward, the purchase day being the first.</summary>
    public readonly byte RewardPeriod;
    /// <summary>Currencies of the daily reward.</summary>
    [Length(3)] public readonly eCostType[] DailyRewardCostType;
    [Length(3)] public readonly int[] DailyRewardCostValue;
    /// <summary>Item table ids of the daily reward.</summary>
    [Length(3)] public readonly int[] DailyRewardItemID;
    [Length(3)] public readonly int[] DailyRewardItemQuantity;
    public readonly int RefEventTypeID;
    public readonly int RefEventID;
}
