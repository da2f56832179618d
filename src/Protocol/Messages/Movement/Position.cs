using System.Numerics;

namespace MultiGame;

/// <summary>A point and the heading there.</summary>
[Wire]
public partial struct Position
{
    public Vector3 position;
    public float radY;
}
