namespace AI;

/// <summary>Whether so many enemies are gathered; never so far.</summary>
[Authored]
public sealed partial class AICheckTargetListCount : BehaviorCondition
{
    public eCountComparison operation = eCountComparison.EqualTo;
    public SharedInt compareTo = new();

    public override BehaviorStatus OnUpdate() => BehaviorStatus.Failure;
}
