namespace TBL.EventCostDiscountOperation;

/// <summary>A price that events lower.</summary>
[Sheet]
public sealed partial class EventCostDiscount
{
    [Key] public readonly short ID;
    /// <summary>The cost that is discounted.</summary>
    public readonly eCostValueDiscountContentsType CotentsType;
    /// <summary>Cost multipliers.</summary>
    [Length(5)] public readonly float[] CostValueDiscount_Ratio;
}
