/*
 * Succeeds while the controller's IsReturnBase is set, and then writes the owner's spawnPos to the
 * shared variable. AISetReturnBase clears the flag, after which this fails.
 */
namespace AI;

/// <summary>Whether it is time to go home.</summary>
[Authored]
public sealed partial class AICheckReturnBase : BehaviorCondition
{
    public SharedVector3 spawnPos = new();

    public override void Bind(SharedAIController controller, SharedVariables variables)
    {
        base.Bind(controller, variables);
        variables.Join(ref spawnPos);
    }

    public override BehaviorStatus OnUpdate()
    {
        if (!Controller.Value!.IsReturnBase) return BehaviorStatus.Failure;
        spawnPos.Value = Owner!.spawnPos;
        return BehaviorStatus.Success;
    }
}
