using System.Numerics;

namespace Game;

/// <summary>Keeps characters that others move on the ground.</summary>
internal static class Ground
{
    private const int Mask = 1 << (int)eObjectLayer.Ground;
    private const float Above = 10;

    /// <summary>The ground at a point; the point itself where there is none.</summary>
    public static Vector3 At(Vector3 point) =>
        Physics.Raycast(point + Vector3.UnitY * Above, -Vector3.UnitY, float.PositiveInfinity, Mask, out var hit) ? hit.Point : point;
}
