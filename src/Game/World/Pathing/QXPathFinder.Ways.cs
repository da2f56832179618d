using System.Numerics;

namespace Game;

public sealed partial class QXPathFinder
{
    private const int GroundMask = 1 << (int)eObjectLayer.Ground;

    private readonly NavigationPath _freeWay = new();
    private readonly List<Node> _openNodes = [];

    /// <summary>The same place on the ground below it.</summary>
    public static Vector3 GetPosOnGround(Vector3 pos) =>
        Physics.Raycast(pos + new Vector3(0, 100, 0), -Vector3.UnitY, float.PositiveInfinity, GroundMask, out var hit) ? hit.Point : pos;

    /// <summary>True when nothing is in the way of a straight walk.</summary>
    public static bool IsEnableMoveDirect(Vector3 start, Vector3 dest) => Navigation.IsFree(start, dest);

    /// <summary>
    /// The places over which one walks from one to another, the start first; none when there is no way. Towards another zone it ends at
    /// the gate.
    /// </summary>
    public List<Vector3> CalculatePath(Vector3 start, Vector3 dest, int destZoneId)
    {
        if (IsOtherZone(destZoneId) && !GetWarpNodePosition(start, destZoneId, out dest)) return [];
        if (IsEnableMoveDirect(start, dest)) return [start, dest];
        if (_nodeLinkList.Count > 0) return FindFreeWay(start, dest) ?? WalkOverNodes(start, dest);
        if (destZoneId > 0) return [];
        List<Vector3> path = [start];
        AddNavMeshPathPosition(path, start, dest);
        return path;
    }

    /// <summary>How far it is to a place, also in another zone; false when no way leads there.</summary>
    public bool CalculatePathLength(Vector3 from, Vector3 to, int zoneID, out float length)
    {
        length = 0;
        var path = CalculatePath(from, to, zoneID);
        if (path.Count == 0) return false;
        for (var i = 1; i < path.Count; i++) length += Vector3.Distance(path[i - 1], path[i]);
        if (IsOtherZone(zoneID)) length += GetWarpNodeLength(zoneID, to, from);
        return true;
    }

    /// <summary>Where the ground is known nobody goes round by the nodes. None when it does not lead all the way.</summary>
    private List<Vector3>? FindFreeWay(Vector3 start, Vector3 dest) =>
        Navigation.FindPath(start, dest, _freeWay) && _freeWay.Status == PathStatus.Complete ? [start, .. _freeWay.Corners.Skip(1)] : null;

    private bool IsOtherZone(int zoneId) => IsOpenWorld(_worldType) && zoneId != _ingameId;

    private List<Vector3> WalkOverNodes(Vector3 start, Vector3 dest)
    {
        var from = GetClosestNodeLink(start);
        var to = GetClosestNodeLink(dest);
        var nodes = from.Link == to.Link
            ? []
            : CalculatePathNode(from.Node ?? from.Link.NearerEnd(dest), to.Node ?? to.Link.NearerEnd(start));
        List<Vector3> path = [start];
        if (nodes.Count == 0)
        {
            if (from.Link != to.Link && !IsReachable(start, dest)) return [];
            Walk(from.Position, to.Position, dest);
            return path;
        }

        // Whoever stands between two nodes need not go back to the first, nor beyond the goal to the last.
        if (nodes.Count > 1 && from.Link.HasNode(nodes[1])) nodes.RemoveAt(0);
        if (nodes.Count > 1 && to.Link.HasNode(nodes[^2])) nodes.RemoveAt(nodes.Count - 1);
        if (from.Node is null && !IsEnableMoveDirect(start, nodes[0].Position)) Walk(from.Position);
        foreach (var node in nodes) Walk(node.Position);
        if (to.Node is null && !IsEnableMoveDirect(nodes[^1].Position, dest)) Walk(to.Position);
        Walk(dest);
        return path;

        void Walk(params ReadOnlySpan<Vector3> places)
        {
            foreach (var place in places) AddNavMeshPathPosition(path, path[^1], place);
        }
    }

    /// <summary>Adds the corners of a free walk without its start; straight on where nobody knows the ground.</summary>
    private void AddNavMeshPathPosition(List<Vector3> path, Vector3 start, Vector3 dest)
    {
        if (Navigation.FindPath(start, dest, _freeWay)) path.AddRange(_freeWay.Corners.Skip(1));
        else path.Add(dest);
    }

    private bool IsReachable(Vector3 start, Vector3 dest) => !Navigation.FindPath(start, dest, _freeWay) || _freeWay.Status == PathStatus.Complete;

    /// <summary>Of links that are equally near, the last counts.</summary>
    private LinkPlace GetClosestNodeLink(Vector3 place)
    {
        LinkPlace closest = default;
        var shortest = float.MaxValue;
        foreach (var link in _nodeLinkList)
        {
            var candidate = link.GetClosestPosition(place);
            var distance = Vector3.Distance(candidate.Position, place);
            if (distance <= shortest) (shortest, closest) = (distance, candidate);
        }
        return closest.Node is null ? closest with { Position = GetPosOnGround(closest.Position) } : closest;
    }

    /// <summary>The shortest way over the links, both ends included; none when they are not joined.</summary>
    private List<Node> CalculatePathNode(Node start, Node dest)
    {
        Node.BeginSearch();
        start.Distance = 0;
        start.Previous = null;
        _openNodes.Clear();
        _openNodes.Add(start);
        while (_openNodes.Count > 0 && !dest.Visited)
        {
            var node = _openNodes[0];
            _openNodes.RemoveAt(0);
            node.Visited = true;
            foreach (var link in node.Links)
            {
                var next = link.GetLinkNode(node)!;
                var distance = node.Distance + link.Length;
                if (next.Visited || next.Distance <= distance) continue;
                next.Distance = distance;
                next.Previous = node;
                _openNodes.Remove(next);
                var behind = _openNodes.FindIndex(open => open.Distance > distance);
                _openNodes.Insert(behind < 0 ? _openNodes.Count : behind, next);
            }
        }
        if (!dest.Visited) return [];
        List<Node> way = [];
        for (var node = dest; node is not null; node = node.Previous) way.Add(node);
        way.Reverse();
        return way;
    }
}
