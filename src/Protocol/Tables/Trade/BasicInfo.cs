namespace TBL.Trade;

/// <summary>Rules of the market; the first row counts.</summary>
[Sheet]
public sealed partial class BasicInfo
{
    [Key] public readonly short Index;
    /// <summary>Currency of market prices.</summary>
    public readonly eCostType BuyCostType;
    /// <summary>Lowest price at which an item may be put up for sale.</summary>
    public readonly short MinimumSum;
    /// <summary>Highest price at which an item may be put up for sale.</summary>
    public readonly int MaximumAmount;
    /// <summary>Seconds before the purchase list may be refreshed again.</summary>
    public readonly short RefreshWaitTimeSecond;
    public readonly short SellWaitTimeSecond;
    public readonly int SellLimitTimeSecond;
    public readonly int TransactionSecond;
}
