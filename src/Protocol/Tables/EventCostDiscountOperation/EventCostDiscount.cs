namespace TBL.EventCostDiscountOperation;

/// <summary>A price that events lower.</summary>
[Sheet]
public sealed partial class EventCostDiscount
{
    [Key] public readonly short ID;
    public readonly eCostValueDiscountContentsType CotentsType;
    [Length(5)] public readonly float[] CostValueDiscount_Ratio;
}
