/*
 * Fills m_movePositions once in OnStart and then works through it from the front, one point after
 * the other. In towns, hunting fields and dungeons the points come from the path finder of the
 * zone; elsewhere they come from the navigation mesh, or are just the destination. The destination
 * is read only at the start, so a later change of destPos does not bend a walk under way.
 */
using System.Numerics;
using Game;

namespace AI;

/// <summary>Walks to a place: over the nodes of the zone, else over the ground, else straight on.</summary>
[Authored]
public sealed partial class AIMoveToNaviPath : BehaviorTask
{
    private const float HighestDifference = 100;
    private const int NoZone = -1;

    public SharedVector3 destPos = new();
    public float keppDistance;
    public int zoneID;

    private List<Vector3> m_movePositions = [];

    private static IngameSetting Ingame => Global.GameManager.IngameSetting;

    public override void Bind(SharedAIController controller, SharedVariables variables)
    {
        base.Bind(controller, variables);
        variables.Join(ref destPos);
    }

    public override void OnStart()
    {
        zoneID = Ingame.WorldType is eWorldType.Town or eWorldType.HuntingField or eWorldType.Dungeon ? Ingame.IngameID : NoZone;
        if (zoneID == NoZone) SetFreeWay();
        else SetStartNodePos();
    }

    public void SetStartNodePos() => m_movePositions = Global.PathFinder.CalculatePath(Owner!.TF.Position, destPos.Value, zoneID);

    public override BehaviorStatus OnUpdate()
    {
        // An empty path counts as having arrived.
        if (m_movePositions.Count == 0) return BehaviorStatus.Success;
        var mind = Controller.Value!;
        var owner = mind.owner!;
        var way = m_movePositions[0] - owner.TF.Position;
        // Too far above or below the next point the character stands and the step keeps running,
        // until the difference has shrunk.
        if (MathF.Abs(way.Y) > HighestDifference)
        {
            mind.StopTracing();
            return BehaviorStatus.Running;
        }
        owner.Movement.Move(way.Unit());
        // The distance is the one from before this frame's move. It must fall below keppDistance,
        // so with 0 no point is ever reached.
        if (way.Length() >= keppDistance) return BehaviorStatus.Running;
        m_movePositions.RemoveAt(0);
        if (m_movePositions.Count > 0) return BehaviorStatus.Running;
        mind.StopTracing();
        return BehaviorStatus.Success;
    }

    private void SetFreeWay()
    {
        var mind = Controller.Value!;
        m_movePositions.Clear();
        // The corners are copied, so that taking points off this list leaves the controller's
        // NaviPath alone.
        if (mind.CalculateNavMeshPath(destPos.Value)) m_movePositions.AddRange(mind.NaviPath);
        else m_movePositions.Add(destPos.Value);
    }
}
