namespace TBL.PveVelmarch;

/// <summary>Price of the n-th revival of a climb.</summary>
[Sheet]
public sealed partial class Revive
{
    [Key] public readonly short Index;
    public readonly eCostType CostType;
    public readonly short ReviveCount;
    public readonly short ReviveCash;
}
