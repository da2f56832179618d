namespace TBL.MonsterTable;

/// <summary>When the members of a monster group act together.</summary>
[Sheet]
public sealed partial class MonsterGroupCondition
{
    [Key] public readonly int ID;
    public readonly eMonsterGroupType StartTarget; // group member whose state is tested for the start condition
    public readonly eMonsterGroupBattleConditionType StartCondition; // state that starts the behaviour
    public readonly eBattleConditionCompareType StartConditionCompareType; // comparison of the start condition
    public readonly float StartConditionValue; // value compared with
    public readonly eMonsterGroupType ActorTarget; // group member that acts
    public readonly eMonsterGroupBehaviorType BehaviorType; // what the actor does
    public readonly float BehaviorValue; // value of the behaviour
    public readonly eMonsterGroupType ObjectiveTarget; // member or target that the behaviour aims at
}
