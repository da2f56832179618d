namespace TBL.CostTable;

/// <summary>A currency and the most that a character can hold of it.</summary>
[Sheet]
public sealed partial class Cost
{
    [Key] public readonly eCostType CostType;
    /// <summary>Text id of the currency's name.</summary>
    public readonly int Name;
    /// <summary>Message id of its description (tooltips).</summary>
    public readonly int Desc;
    /// <summary>The name of its icon image.</summary>
    public readonly string IconName;
    /// <summary>The cap: the largest balance of this currency that a character may hold.</summary>
    public readonly int MaxCount;
    /// <summary>Balance displays show the cap next to the balance.</summary>
    public readonly bool IsMaxCountDisplay;
    /// <summary>The currency recharges over time.</summary>
    public readonly bool IsRecharge;
    /// <summary>The recharge interval.</summary>
    public readonly short ReChargeTime;
}
