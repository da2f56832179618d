namespace TBL.EventCostDiscountOperation;

/// <summary>A price that events lower.</summary>
[Sheet]
public sealed partial class EventCostDiscount
{
    [Key] public readonly short ID;
    public readonly eCostValueDiscountContentsType CotentsType; // the cost that is discounted
    [Length(5)] public readonly float[] CostValueDiscount_Ratio; // cost multipliers
}
