using LevelDesign;

namespace dijkstras;

/// <summary>A place on the ways that a level marks out, as an object of the scene.</summary>
public sealed partial class Node : Component
{
    private readonly List<Node> m_Connections = [];

    /// <summary>The zone in which the node is.</summary>
    public int zoneID;

    /// <summary>The zone behind the gate at this node, or −1.</summary>
    public int connectionZoneID = -1;

    /// <summary>By this number tasks lead here; −1 for none.</summary>
    public int specialNodeID = -1;
    public bool bWarpNode;
    public NodeType nodeType;

    public List<Node> connections => m_Connections;

    /// <summary>Makes the nodes of a level below an object. They are only there to be read, so they sleep.</summary>
    public static List<Node> ToNodes(Transform parent, LDScene ld_scene, int zoneID)
    {
        var places = ld_scene._nodes ?? [];
        var nodes = new Dictionary<string, Node>();
        foreach (var place in places) nodes[place.nodeID] = Make(parent, place, zoneID);
        foreach (var place in places)
        {
            if (place._connections is null) Log.Error($"{place.nodeID} - Connection Count : 0");
            foreach (var id in place._connections ?? [])
                if (nodes.TryGetValue(id, out var neighbour)) nodes[place.nodeID].connections.Add(neighbour);
        }
        return [.. nodes.Values];
    }

    /// <summary>Between two gates no way is walked.</summary>
    public float WayTo(Node other) => nodeType != NodeType.GeneralNode && other.nodeType != NodeType.GeneralNode
        ? 0
        : System.Numerics.Vector3.Distance(Transform.Position, other.Transform.Position);

    private static Node Make(Transform parent, LDNodeObject place, int zoneID)
    {
        var node = new SceneObject(place.nodeID, parent).AddComponent<Node>();
        node.Transform.SetPositionAndRotation(place._position, Rotation.FromEuler(0, place._radY * Rotation.Degrees));
        (node.zoneID, node.connectionZoneID, node.specialNodeID) = (zoneID, place._zoneID, place._specialNodeID);
        (node.bWarpNode, node.nodeType) = (place._bWarpNode, place._nodeType);
        node.Owner.SetActive(false);
        return node;
    }
}
