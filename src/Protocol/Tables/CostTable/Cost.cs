namespace TBL.CostTable;

/// <summary>A currency and the most that a character can hold of it.</summary>
[Sheet]
public sealed partial class Cost
{
    [Key] public readonly eCostType CostType;
    public readonly int Name;
    public readonly int Desc;
    public readonly string IconName;
    public readonly int MaxCount;
    public readonly bool IsMaxCountDisplay;
    public readonly bool IsRecharge;
    public readonly short ReChargeTime;
}
