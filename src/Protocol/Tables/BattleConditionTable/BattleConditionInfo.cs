namespace TBL.BattleConditionTable;

/// <summary>A condition on a fight.</summary>
[Sheet(IsNamed = true)]
public sealed partial class BattleConditionInfo
{
    [Key] public readonly int BattleCondition_ID;
    /// <summary>Quantity that the condition measures.</summary>
    public readonly eBattleConditionType conditionType;
    /// <summary>How the quantity is compared with compareValue.</summary>
    public readonly eBattleConditionCompareType compareType;
    /// <summary>Value compared with.</summary>
    public readonly float compareValue;
    /// <summary>Name of the anchor from which the quantity is measured.</summary>
    public readonly string basisAnchorName;
}
