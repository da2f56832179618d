namespace TBL.Trade;

/// <summary>Rules of the market; the first row counts.</summary>
[Sheet]
public sealed partial class BasicInfo
{
    [Key] public readonly short Index;
    public readonly eCostType BuyCostType; // currency of market prices
    public readonly short MinimumSum; // lowest price at which an item may be put up for sale
    public readonly int MaximumAmount; // highest price at which an item may be put up for sale
    public readonly short RefreshWaitTimeSecond; // seconds before the purchase list may be refreshed again
    public readonly short SellWaitTimeSecond;
    public readonly int SellLimitTimeSecond;
    public readonly int TransactionSecond;
}
