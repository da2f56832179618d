namespace TBL.MonsterTable;

/// <summary>When the members of a monster group act together.</summary>
[Sheet]
public sealed partial class MonsterGroupCondition
{
    [Key] public readonly int ID;
    public readonly eMonsterGroupType StartTarget;
    public readonly eMonsterGroupBattleConditionType StartCondition;
    public readonly eBattleConditionCompareType StartConditionCompareType;
    public readonly float StartConditionValue;
    public readonly eMonsterGroupType ActorTarget;
    public readonly eMonsterGroupBehaviorType BehaviorType;
    public readonly float BehaviorValue;
    public readonly eMonsterGroupType ObjectiveTarget;
}
