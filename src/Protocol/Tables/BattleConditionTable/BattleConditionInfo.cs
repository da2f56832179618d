namespace TBL.BattleConditionTable;

/// <summary>A condition on a fight.</summary>
[Sheet]
public sealed partial class BattleConditionInfo
{
    [Key] public readonly int BattleCondition_ID;
    public readonly eBattleConditionType conditionType; // quantity that the condition measures
    public readonly eBattleConditionCompareType compareType; // how the quantity is compared with compareValue
    public readonly float compareValue; // value compared with
    public readonly string basisAnchorName; // name of the anchor from which the quantity is measured
}
