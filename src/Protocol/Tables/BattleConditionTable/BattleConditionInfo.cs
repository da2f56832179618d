namespace TBL.BattleConditionTable;

/// <summary>A condition on a fight.</summary>
[Sheet]
public sealed partial class BattleConditionInfo
{
    [Key] public readonly int BattleCondition_ID;
    public readonly eBattleConditionType conditionType;
    public readonly eBattleConditionCompareType compareType;
    public readonly float compareValue;
    public readonly string basisAnchorName;
}
