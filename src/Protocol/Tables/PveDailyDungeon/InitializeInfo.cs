namespace TBL.PveDailyDungeon;

/// <summary>Price of the n-th recharge, by position.</summary>
[Sheet]
public sealed partial class InitializeInfo
{
    [Key] public readonly int ID;
    public readonly short Step;
    /// <summary>Currency of the recharge at this position.</summary>
    public readonly eCostType CostType;
    /// <summary>Price of that recharge.</summary>
    public readonly short CostValue;
}
