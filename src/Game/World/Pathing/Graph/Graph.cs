using System.Numerics;
using TBL.WorldMap;

namespace dijkstras;

/// <summary>The nodes of one or more zones, and the shortest ways between them.</summary>
public sealed partial class Graph : Component
{
    /// <summary>The nodes of each zone.</summary>
    public Dictionary<int, List<Node>> nodeDictionary { get; } = [];

    /// <summary>For each chapter the node from which others can be reached at once.</summary>
    public Dictionary<int, Node> waypointDictionary { get; } = [];

    private static int Zone => Game.Global.GameManager.IngameSetting.IngameID;

    /// <summary>Empty when there is no way.</summary>
    public Path GetShortestPath(Node start, Node end, Vector3? currentPos = null)
    {
        ArgumentNullException.ThrowIfNull(start);
        ArgumentNullException.ThrowIfNull(end);
        var path = new Path();
        if (start == end)
        {
            path.nodes.Add(start);
            return path;
        }

        var before = Search(start, end);
        if (before.ContainsKey(end))
            for (Node? node = end; node != null; node = before.GetValueOrDefault(node)) path.nodes.Insert(0, node);
        path.Bake(currentPos);
        return path;
    }

    /// <summary>From a place of the present zone to one of another.</summary>
    public Path GetShortestPath(Vector3 startPos, Vector3 endPos, int TargetZoneID) =>
        GetShortestPath(GetNearestNode(Zone, startPos)!, GetNearestNode(TargetZoneID, endPos)!, startPos);

    /// <summary>The way there, by way of two chapters' waypoints where that is shorter.</summary>
    /// <param name="warpNode">The waypoint at which one arrives, if any.</param>
    public Path? GetPath(Vector3 currentPos, int targetZoneID, Vector3 destPos, out Node? warpNode)
    {
        warpNode = null;
        if (GetNearestNode(Zone, currentPos) is not { } start || GetNearestNode(targetZoneID, destPos) is not { } end) return null;
        var plain = GetShortestPath(start, end, currentPos);
        if (GetNearestWarpNode(start) is not { } leave || GetNearestWarpNode(end) is not { } arrive || leave == arrive) return plain;

        var spliced = new Path();
        spliced.nodes.AddRange(GetShortestPath(start, leave).nodes);
        spliced.nodes.AddRange(GetShortestPath(arrive, end).nodes);
        spliced.Bake(currentPos);
        if (spliced.length >= plain.length) return plain;
        warpNode = arrive;
        return spliced;
    }

    /// <summary>Heights do not count.</summary>
    public Node? GetNearestNode(int zoneID, Vector3 pos) =>
        nodeDictionary.GetValueOrDefault(zoneID)?.MinBy(node => ((node.Transform.Position - pos) with { Y = 0 }).LengthSquared());

    /// <summary>The waypoint of the node's chapter.</summary>
    public Node? GetNearestWarpNode(Node node) =>
        TBL.WorldMap.Zone.Map_.TryGetValue(node.zoneID, out var zone) ? waypointDictionary.GetValueOrDefault(zone.ChapterID) : null;

    public Node? GetNodeToSpecialNodeID(int id) => nodeDictionary.Values.SelectMany(static nodes => nodes).FirstOrDefault(node => node.specialNodeID == id);

    /// <summary>For each node that was reached, the one before it.</summary>
    private static Dictionary<Node, Node?> Search(Node start, Node end)
    {
        var before = new Dictionary<Node, Node?> { [start] = null };
        var ways = new Dictionary<Node, float> { [start] = 0 };
        var next = new PriorityQueue<Node, (float, int)>();
        next.Enqueue(start, (0, 0));
        while (next.TryDequeue(out var node, out var rank) && node != end)
        {
            if (rank.Item1 > ways[node]) continue;
            foreach (var neighbour in node.connections)
            {
                var way = ways[node] + node.WayTo(neighbour);
                if (ways.TryGetValue(neighbour, out var known) && known <= way) continue;
                (ways[neighbour], before[neighbour]) = (way, node);
                // Of equal ones the first comes first.
                next.Enqueue(neighbour, (way, ways.Count));
            }
        }
        return before;
    }
}
