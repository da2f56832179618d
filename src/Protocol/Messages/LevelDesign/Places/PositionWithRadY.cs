using System.Numerics;

namespace LevelDesign;

/// <summary>A point and the heading there.</summary>
[Wire]
public partial struct PositionWithRadY
{
    public Vector3 position;
    public float radY;
}
