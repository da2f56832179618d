namespace TBL.Shop;

/// <summary>A package that pays out every day.</summary>
[Sheet]
public sealed partial class MonthlyAmountShop
{
    [Key] public readonly int MonthlyAmountShopID;
    public readonly bool isNew;
    public readonly int ShopSubGroupID;
    public readonly eMonthlyAmountShopSubType MonthlyAmountShopSubType;
    public readonly bool IsOnSale;
    public readonly int Title;
    public readonly int SubstanceText;
    public readonly string RepresentIconPath;
    public readonly string BGImagePath;
    public readonly eShopPurchaseLimitType PurchaseLimitType;
    public readonly short LimitQuantity;
    public readonly bool MultiPurchase;
    public readonly bool MailSendType;
    public readonly eCostType UseCostType;
    public readonly int UseCostValue;
    public readonly int DiscountCostValue;
    public readonly eMailType RewardSendMailType;
    public readonly int Mileage;
    public readonly byte RewardPeriod;
    [Length(3)] public readonly eCostType[] DailyRewardCostType;
    [Length(3)] public readonly int[] DailyRewardCostValue;
    [Length(3)] public readonly int[] DailyRewardItemID;
    [Length(3)] public readonly int[] DailyRewardItemQuantity;
    public readonly int RefEventTypeID;
    public readonly int RefEventID;
}
