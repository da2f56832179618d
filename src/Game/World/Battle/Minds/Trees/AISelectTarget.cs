namespace AI;

/// <summary>Goes on only with a target.</summary>
[Authored]
public sealed partial class AISelectTarget : BehaviorTask
{
    public SharedAIEnemyTargetSortingRule targetSortingRule = new();

    public override BehaviorStatus OnUpdate() => Owner!.TargetCharacter ? BehaviorStatus.Success : BehaviorStatus.Failure;
}
