namespace AI;

/// <summary>Whether the target is near.</summary>
[Authored]
public sealed partial class AICheckDistance : BehaviorCondition
{
    public SharedCommander sharedTarget = new();
    public float distance;
}
