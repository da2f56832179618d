/*
 * Carries a sorting rule for targets and a manual flag as data for a step in a tree.
 */
namespace AI;

/// <summary>Chooses the next skill.</summary>
[Authored]
public sealed partial class AISelectSkill : BehaviorTask
{
    public SharedAIEnemyTargetSortingRule targetSortingRule = new();
    public bool IsManualSkill;
}
