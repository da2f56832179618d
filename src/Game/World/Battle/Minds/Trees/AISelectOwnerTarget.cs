namespace AI;

/// <summary>Stays with the target that the character has chosen.</summary>
[Authored]
public sealed partial class AISelectOwnerTarget : BehaviorTask
{
    public override BehaviorStatus OnUpdate() => Owner is { Battle.HealthPoint.Value: >= 1 } ? BehaviorStatus.Running : BehaviorStatus.Failure;
}
