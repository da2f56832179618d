namespace TBL.PveVelmarch;

/// <summary>Price of the n-th revival of a climb.</summary>
[Sheet]
public sealed partial class Revive
{
    [Key] public readonly short Index;
    public readonly eCostType CostType;
    /// <summary>Which revive of the run the row prices, counted from 1.</summary>
    public readonly short ReviveCount;
    /// <summary>Price of that revive.</summary>
    public readonly short ReviveCash;
}
