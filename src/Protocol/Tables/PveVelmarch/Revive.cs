namespace TBL.PveVelmarch;

/// <summary>Price of the n-th revival of a climb.</summary>
[Sheet]
public sealed partial class Revive
{
    [Key] public readonly short Index;
    public readonly eCostType CostType;
    public readonly short ReviveCount; // which revive of the run the row prices, counted from 1
    public readonly short ReviveCash; // price of that revive
}
