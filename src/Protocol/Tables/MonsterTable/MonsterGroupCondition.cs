namespace TBL.MonsterTable;

/// <summary>When the members of a monster group act together.</summary>
[Sheet]
public sealed partial class MonsterGroupCondition
{
    [Key] public readonly int ID;
    /// <summary>Group member whose state is tested for the start condition.</summary>
    public readonly eMonsterGroupType StartTarget;
    /// <summary>State that starts the behaviour.</summary>
    public readonly eMonsterGroupBattleConditionType StartCondition;
    /// <summary>Comparison of the start condition.</summary>
    public readonly eBattleConditionCompareType StartConditionCompareType;
    /// <summary>Value compared with.</summary>
    public readonly float StartConditionValue;
    /// <summary>Group member that acts.</summary>
    public readonly eMonsterGroupType ActorTarget;
    /// <summary>What the actor does.</summary>
    public readonly eMonsterGroupBehaviorType BehaviorType;
    /// <summary>Value of the behaviour.</summary>
    public readonly float BehaviorValue;
    /// <summary>Member or target that the behaviour aims at.</summary>
    public readonly eMonsterGroupType ObjectiveTarget;
}
