namespace TBL.BattleConditionTable;

/// <summary>Conditions that hold together.</summary>
[Sheet]
public sealed partial class BattleConditionInfoGroup
{
    [Key] public readonly int BattleConditionInfoGroup_ID;
    /// <summary>BattleCondition_IDs of the group's conditions, in order.</summary>
    [Length(3)] public readonly int[] battleCondition_Info;
}
