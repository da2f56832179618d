namespace AI;

/// <summary>Whether the character can still fight.</summary>
[Authored]
public sealed partial class AICheckMultiTargetListCount : BehaviorCondition
{
    public override BehaviorStatus OnUpdate() => Answer(Owner is { Battle.HealthPoint.Value: >= 1 });
}
