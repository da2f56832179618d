/*
 * Asks for a new path to the target in every frame, so that it keeps up with one that moves, and
 * walks towards the first corner. A missing target, no path or an empty one makes it fail.
 */
using System.Numerics;

namespace AI;

/// <summary>Walks to somebody.</summary>
[Authored]
public sealed partial class AIMoveToTarget : BehaviorTask
{
    public SharedCommander TargetObject = new();
    public float keepDistance;

    private Vector3 pos;
    private Vector3 direction;

    public override void Bind(SharedAIController controller, SharedVariables variables)
    {
        base.Bind(controller, variables);
        variables.Join(ref TargetObject);
    }

    public override BehaviorStatus OnUpdate()
    {
        var (mind, owner) = (Controller.Value!, Owner!);
        if (TargetObject.Value.Live() is not { } target || !mind.CalculateNavMeshPath(target.TF.Position) || !mind.NaviPath.TryDequeue(out pos))
            return BehaviorStatus.Failure;
        direction = (pos - owner.TF.Position).Unit();
        owner.Movement.Move(direction);
        // Being near a corner is enough only if no other follows. The corner taken here is not
        // walked to; the next frame plans again.
        if (Vector3.Distance(owner.TF.Position, pos) >= keepDistance || mind.NaviPath.TryDequeue(out pos)) return BehaviorStatus.Running;
        mind.StopTracing();
        return BehaviorStatus.Success;
    }
}
