/*
 * Gathers the points of a level and joins them into a graph that can be walked both ways. Add only
 * stores a point with the names of its neighbours; ToNodes resolves the names, so it is called
 * when the points are complete.
 */
using System.Numerics;
using ContentCompiler.Models;
using LevelDesign;

namespace ContentCompiler.Levels;

/// <summary>The places between which characters find their way. Whoever names no neighbours is joined to the nearest place before.</summary>
internal sealed class PathGraph
{
    private readonly List<LDNodeObject> _nodes = [];
    /// <summary>
    /// Runs parallel to _nodes: the entry at an index belongs to the node at the same index.
    /// </summary>
    private readonly List<(Node? Source, string[] Neighbours)> _links = [];

    public bool HasSpecial(int id) => _nodes.Exists(node => node._specialNodeID == id);

    public void Add(LDNodeObject node, Node? source = null, params string[] neighbours)
    {
        if (_nodes.Exists(other => other.nodeID == node.nodeID)) throw source!.Error($"There is a point \"{node.nodeID}\" already.");
        _nodes.Add(node with { _enabled = true });
        _links.Add((source, neighbours));
    }

    public LDNodeObject[] ToNodes()
    {
        var links = _nodes.Select(_ => new SortedSet<int>()).ToArray();
        for (var i = 0; i < _nodes.Count; i++)
            foreach (var neighbour in NeighboursOf(i))
            {
                links[i].Add(neighbour);
                // Each link is entered at both ends, and the sets drop a link that both ends name.
                links[neighbour].Add(i);
            }
        return [.. _nodes.Select((node, i) => node with { _connections = [.. links[i].Select(link => _nodes[link].nodeID)] })];
    }

    private IEnumerable<int> NeighboursOf(int index)
    {
        var (source, names) = _links[index];
        // With unlinked points at x = 0, 10 and 12, the second joins the first and the third joins
        // the second, 2 away instead of 12.
        if (names.Length == 0) return index == 0 ? [] : [Enumerable.Range(0, index).MinBy(other => Vector3.Distance(_nodes[other]._position, _nodes[index]._position))];
        return names.Select(name => _nodes.FindIndex(node => node.nodeID == name) is >= 0 and var found ? found : throw source!.Error($"There is no point \"{name}\"."));
    }
}
