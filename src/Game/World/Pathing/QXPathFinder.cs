using System.Numerics;
using LevelDesign;

namespace Game;

/// <summary>
/// Finds ways over the path nodes of a zone, between which it walks freely, and through the gates from zone to zone. Each level brings
/// its own nodes.
/// </summary>
public sealed partial class QXPathFinder : Component
{
    private readonly List<Node> _nodeList = [];
    private readonly List<NodeLink> _nodeLinkList = [];
    private readonly List<SpecialNode> _specialNodeList = [];

    /// <summary>The gates of the present zone, and those of all others.</summary>
    private readonly List<WarpNode> _curZoneWarpNodeList = [];
    private readonly List<WarpNode> _warpNodeList = [];
    private eWorldType _worldType;
    private int _ingameId;

    private static LevelDesignDataManager Levels => Global.DataManager.LevelDesignData;

    /// <summary>Takes over the paths of a level; to be called before anything else in it.</summary>
    public void PreparePathData(eWorldType worldType, int ingameId, int levelType)
    {
        (_worldType, _ingameId) = (worldType, ingameId);
        _nodeList.Clear();
        _nodeLinkList.Clear();
        _specialNodeList.Clear();
        _curZoneWarpNodeList.Clear();
        _warpNodeList.Clear();
        if (IsOpenWorld(worldType)) PrepareZones();
        if (Levels.GetLDGroup(worldType, ingameId, levelType)?._nodes is { } nodes) PrepareNodes(nodes);
    }

    /// <summary>The place of a special node; false when there is none of that number.</summary>
    public bool GetSpecialNodePosition(int id, out int zoneID, out Vector3 position) => GetSpecialNodePosition(id, 0, out zoneID, out position);

    /// <param name="preferredZone">Somebody may stand in several zones.</param>
    /// <inheritdoc cref="GetSpecialNodePosition(int, out int, out Vector3)"/>
    public bool GetSpecialNodePosition(int id, int preferredZone, out int zoneID, out Vector3 position)
    {
        (zoneID, position) = (-1, Vector3.Zero);
        if (id < 1 || (_specialNodeList.Find(node => node.Id == id && node.ZoneId == preferredZone) ?? _specialNodeList.Find(node => node.Id == id)) is not { } found) return false;
        (zoneID, position) = (found.ZoneId, found.Position);
        return true;
    }

    /// <summary>Only between towns and fields one walks from zone to zone.</summary>
    private static bool IsOpenWorld(eWorldType worldType) => worldType is eWorldType.Town or eWorldType.HuntingField;

    private void PrepareZones()
    {
        foreach (var zone in Levels.LDList?._SceneList ?? [])
        {
            if (!IsOpenWorld(zone._world_type)) continue;
            var portals = Levels.GetPortalList(zone._world_type, zone._tbl_id, 0);
            foreach (var node in zone._nodes)
            {
                if (node._zoneID > 0)
                {
                    var gates = zone._tbl_id == _ingameId ? _curZoneWarpNodeList : _warpNodeList;
                    gates.Add(new WarpNode(zone._tbl_id, node._position, node._zoneID, ArrivalBehind(node, portals)));
                }
                if (node._specialNodeID > 0) _specialNodeList.Add(new SpecialNode(node._specialNodeID, zone._tbl_id, node._position));
            }
        }
    }

    /// <summary>Where one arrives by the portal next to a node; zero when nothing tells.</summary>
    private static Vector3 ArrivalBehind(LDNodeObject node, List<LevelDesignDataManager.LDPortalInfo> portals)
    {
        var portal = portals.MinBy(portal => Vector3.Distance(portal._spawner._position, node._position));
        if (portal?._operateLoadScene is not { } leadsTo || !TBL.WorldMap.Zone.Map_.TryGetValue(node._zoneID, out var zone)) return Vector3.Zero;
        Levels.GetSpawnPostion(zone.WorldType, zone.ZoneID, leadsTo._targetWarpGateID, out var arrival);
        return arrival;
    }

    private void PrepareNodes(LDNodeObject[] places)
    {
        foreach (var place in places) _nodeList.Add(new Node(place.nodeID, place._position));
        foreach (var place in places)
        {
            var node = _nodeList.Find(node => node.Id == place.nodeID)!;
            foreach (var id in place._connections ?? [])
                if (_nodeList.Find(node => node.Id == id) is { } other && other != node) node.Links.Add(LinkBetween(node, other));
        }
    }

    /// <summary>Two nodes that name each other share one link.</summary>
    private NodeLink LinkBetween(Node node, Node other)
    {
        if (_nodeLinkList.Find(link => link.HasNode(node) && link.GetLinkNode(node) == other) is { } known) return known;
        var link = new NodeLink(node, other);
        _nodeLinkList.Add(link);
        return link;
    }

    /// <summary>A place that quests and screens know by its number.</summary>
    private sealed record SpecialNode(int Id, int ZoneId, Vector3 Position);
}
