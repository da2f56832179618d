using System.Numerics;

namespace Engine;

/// <summary>An upright box by its corners, as trees compare it.</summary>
internal readonly record struct Box(Vector3 Min, Vector3 Max)
{
    public Vector3 Center => (Min + Max) * 0.5f;

    public Vector3 Size => Max - Min;

    public bool Contains(Vector3 point) => Vector3.Clamp(point, Min, Max) == point;

    public bool Overlaps(in Box other) =>
        Min.X <= other.Max.X && Max.X >= other.Min.X && Min.Y <= other.Max.Y && Max.Y >= other.Min.Y && Min.Z <= other.Max.Z && Max.Z >= other.Min.Z;

    public Box Grow(Vector3 by) => new(Min - by, Max + by);

    public Box Move(Vector3 by) => new(Min + by, Max + by);

    public Box Include(in Box other) => new(Vector3.Min(Min, other.Min), Vector3.Max(Max, other.Max));

    /// <summary>True when the line from a point along a motion passes through, for motions given as their reciprocals.</summary>
    internal bool IsCrossed(Vector3 from, Vector3 inverseMotion, float upTo)
    {
        var t1 = (Min - from) * inverseMotion;
        var t2 = (Max - from) * inverseMotion;
        var enter = Vector3.Min(t1, t2);
        var leave = Vector3.Max(t1, t2);
        var first = MathF.Max(MathF.Max(enter.X, enter.Y), MathF.Max(enter.Z, 0));
        var last = MathF.Min(MathF.Min(leave.X, leave.Y), MathF.Min(leave.Z, upTo));
        return first <= last;
    }
}
