namespace TBL.Shop;

/// <summary>A package that pays out every day.</summary>
[Sheet]
public sealed partial class MonthlyAmountShop
{
    [Key] public readonly int MonthlyAmountShopID;
    public readonly bool isNew; // the product carries the new mark in the shop
    public readonly int ShopSubGroupID; // sub-group (tab) of the monthly-amount category
    public readonly eMonthlyAmountShopSubType MonthlyAmountShopSubType;
    public readonly bool IsOnSale; // the package can be bought now
    public readonly int Title; // text id of the package name
    public readonly int SubstanceText; // text id of the package description
    public readonly string RepresentIconPath; // icon sprite name of the package (buy popup)
    public readonly string BGImagePath; // background sprite name of the daily reward page
    public readonly eShopPurchaseLimitType PurchaseLimitType; // kind of purchase limit
    public readonly short LimitQuantity; // purchases allowed per limit period
    public readonly bool MultiPurchase; // several units may be bought in one purchase
    public readonly bool MailSendType; // the purchase is delivered by mail
    public readonly eCostType UseCostType; // currency of the price
    public readonly int UseCostValue;
    public readonly int DiscountCostValue; // discounted price actually charged
    public readonly eMailType RewardSendMailType;
    public readonly int Mileage; // shop mileage earned by one purchase
    public readonly byte RewardPeriod; // number of days on which the package pays its daily reward, the purchase day being the first
    [Length(3)] public readonly eCostType[] DailyRewardCostType; // currencies of the daily reward
    [Length(3)] public readonly int[] DailyRewardCostValue;
    [Length(3)] public readonly int[] DailyRewardItemID; // item table ids of the daily reward
    [Length(3)] public readonly int[] DailyRewardItemQuantity;
    public readonly int RefEventTypeID;
    public readonly int RefEventID;
}
