/*
 * Copies the way point of the live level into the shared WayPointPos and succeeds. Without a
 * level, a manager or a way point it fails and leaves the old value as it was.
 */
using Game;

namespace AI;

/// <summary>Whether the level says where to go on.</summary>
[Authored]
public sealed partial class AICheckNaviPoint : BehaviorCondition
{
    public SharedVector3 WayPointPos = new();

    public override void Bind(SharedAIController controller, SharedVariables variables)
    {
        base.Bind(controller, variables);
        variables.Join(ref WayPointPos);
    }

    public override BehaviorStatus OnUpdate()
    {
        if (Level.Instance.Live()?.GetGameMgr<BaseGameManager>() is not { WayPointPos: { } place }) return BehaviorStatus.Failure;
        WayPointPos.Value = place;
        return BehaviorStatus.Success;
    }
}
