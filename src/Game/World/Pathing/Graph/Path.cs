using System.Numerics;

namespace dijkstras;

/// <summary>The nodes from one to another.</summary>
public sealed class Path
{
    private readonly List<Node> m_Nodes = [];

    public List<Node> nodes => m_Nodes;

    public float length { get; private set; }

    /// <summary>Leaves out a first node that whoever walks has passed already, and measures the path.</summary>
    public void Bake(Vector3? currentPos)
    {
        if (currentPos is { } from && m_Nodes.Count > 1
            && Vector3.Distance(from, m_Nodes[1].Transform.Position) < m_Nodes[0].WayTo(m_Nodes[1])) m_Nodes.RemoveAt(0);
        length = 0;
        var done = new HashSet<Node>();
        foreach (var node in m_Nodes)
        {
            foreach (var neighbour in node.connections)
                if (m_Nodes.Contains(neighbour) && !done.Contains(neighbour)) length += node.WayTo(neighbour);
            done.Add(node);
        }
    }
}
