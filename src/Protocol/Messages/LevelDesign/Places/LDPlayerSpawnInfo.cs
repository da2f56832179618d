using System.Numerics;

namespace LevelDesign;

/// <summary>Where players arrive who come through a gate.</summary>
[Wire]
public partial struct LDPlayerSpawnInfo
{
    public Vector3 Position;
    public float radY;

    /// <summary>The gate that leads here.</summary>
    public int WarpGateID;
}
