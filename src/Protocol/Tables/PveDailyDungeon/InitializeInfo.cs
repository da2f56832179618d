namespace TBL.PveDailyDungeon;

/// <summary>Price of the n-th recharge, by position.</summary>
[Sheet]
public sealed partial class InitializeInfo
{
    [Key] public readonly int ID;
    public readonly short Step;
    public readonly eCostType CostType; // currency of the recharge at this position
    public readonly short CostValue; // price of that recharge
}
