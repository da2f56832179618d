using System.Numerics;

namespace LevelDesign;

/// <summary>A route to stroll along.</summary>
[Wire]
public partial struct LDNodeRoaming
{
    public int _roamingID;
    public Vector3[]? _connections;
}
