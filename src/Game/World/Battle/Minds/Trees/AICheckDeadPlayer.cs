/*
 * Carries a shared target and a distance as data for a condition in a tree.
 */
namespace AI;

/// <summary>Whether somebody lies nearby.</summary>
[Authored]
public sealed partial class AICheckDeadPlayer : BehaviorCondition
{
    public SharedCommander sharedTarget = new();
    public float serachDistance;
}
