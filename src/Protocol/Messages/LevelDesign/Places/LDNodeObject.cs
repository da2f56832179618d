using System.Numerics;

namespace LevelDesign;

/// <summary>A node of the path graph; it names those it is connected with.</summary>
[Wire]
public partial struct LDNodeObject
{
    public string nodeID;
    public Vector3 _position;
    public float _radY;
    public bool _enabled;
    public bool _bWarpNode;
    public NodeType _nodeType;
    public int _zoneID;
    public int _specialNodeID;

    /// <summary>The ids of the nodes that can be reached from here.</summary>
    public string[]? _connections;
}
