/*
 * Checks the search for shortest ways and nearest nodes on small graphs laid out along the x axis.
 * Place describes a node, and Read turns the descriptions into nodes and registers them under key
 * 1, where the lookups find them.
 */
using System.Numerics;
using dijkstras;
using LevelDesign;

namespace Game.Tests.World.Stage;

public sealed class GraphTests : GameHost
{
    private readonly Graph _graph = new SceneObject("Graph").AddComponent<Graph>();

    /// <summary>Two ways from a to d: over b, which is short, or through the gates g and h, between which no way is walked.</summary>
    [Theory]
    [InlineData(NodeType.GeneralNode, "abd", 20)]
    [InlineData(NodeType.WarpNode, "aghd", 2)]
    public void The_shortest_way_leads_through_gates(NodeType gates, string expected, float length)
    {
        // Over b the way is 20 long. Over general nodes g and h it is 1 + 20 + 1 = 22 and loses;
        // as warp nodes the step between them costs nothing, which leaves 1 + 1 = 2.
        var nodes = Read(
            Place("a", 0, "b", "g"), Place("b", 10, "a", "d"), Place("d", 20, "b", "h"),
            Place("g", -1, "a", "h") with { _nodeType = gates }, Place("h", 19, "g", "d") with { _nodeType = gates });
        var path = _graph.GetShortestPath(nodes["a"], nodes["d"]);
        Assert.Equal(expected, string.Concat(path.nodes.Select(node => node.Name)));
        Assert.Equal(length, path.length, 0.001f);
    }

    [Fact]
    public void A_node_that_was_passed_is_left_out_and_an_island_has_no_way()
    {
        var nodes = Read(Place("a", 0, "b"), Place("b", 10, "a", "c"), Place("c", 20, "b"), Place("x", 50) with { _specialNodeID = 7 });
        // At x = 4 the walker is already past a on the way to b, so a is dropped and nobody is
        // sent back.
        Assert.Equal(["b", "c"], _graph.GetShortestPath(nodes["a"], nodes["c"], new Vector3(4, 0, 0)).nodes.Select(node => node.Name));
        Assert.Empty(_graph.GetShortestPath(nodes["a"], nodes["x"]).nodes);
        Assert.Same(nodes["x"], _graph.GetNodeToSpecialNodeID(7));
        Assert.Same(nodes["b"], _graph.GetNearestNode(1, new Vector3(9, 80, 0)));
        // Nothing is registered under key 2, which gives null and no exception.
        Assert.Null(_graph.GetNearestNode(2, default));
    }

    private Dictionary<string, Node> Read(params LDNodeObject[] places)
    {
        var nodes = Node.ToNodes(_graph.Transform, new LDScene { _nodes = places }, 1);
        _graph.nodeDictionary[1] = nodes;
        return nodes.ToDictionary(node => node.Name);
    }

    private static LDNodeObject Place(string id, float x, params string[] connections) => new()
    {
        nodeID = id,
        _position = new Vector3(x, 0, 0),
        _zoneID = -1,
        _specialNodeID = -1,
        _connections = connections,
    };
}
