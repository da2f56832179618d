namespace TBL.Trade;

/// <summary>Rules of the market; the first row counts.</summary>
[Sheet]
public sealed partial class BasicInfo
{
    [Key] public readonly short Index;
    public readonly eCostType BuyCostType;
    public readonly short MinimumSum;
    public readonly int MaximumAmount;
    public readonly short RefreshWaitTimeSecond;
    public readonly short SellWaitTimeSecond;
    public readonly int SellLimitTimeSecond;
    public readonly int TransactionSecond;
}
