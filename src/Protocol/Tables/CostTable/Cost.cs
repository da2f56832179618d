namespace TBL.CostTable;

/// <summary>A currency and the most that a character can hold of it.</summary>
[Sheet]
public sealed partial class Cost
{
    [Key] public readonly eCostType CostType;
    public readonly int Name; // text id of the currency's name
    public readonly int Desc; // message id of its description (tooltips)
    public readonly string IconName; // the name of its icon image
    public readonly int MaxCount; // the cap: the largest balance of this currency that a character may hold
    public readonly bool IsMaxCountDisplay; // balance displays show the cap next to the balance
    public readonly bool IsRecharge; // the currency recharges over time
    public readonly short ReChargeTime; // the recharge interval
}
