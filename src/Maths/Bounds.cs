using System.Numerics;

namespace Maths;

/// <summary>A box along the axes, given by its middle and half its size.</summary>
public readonly record struct Bounds(Vector3 Center, Vector3 Extents)
{
    public Vector3 Min => Center - Extents;

    public Vector3 Max => Center + Extents;

    public Vector3 Size => Extents * 2;

    public static Bounds FromMinMax(Vector3 min, Vector3 max) => new((min + max) * 0.5f, (max - min) * 0.5f);

    /// <summary>The smallest box around the points; an empty one at the origin without any.</summary>
    public static Bounds Around(ReadOnlySpan<Vector3> points)
    {
        if (points.Length == 0) return default;
        var min = points[0];
        var max = points[0];
        foreach (var point in points)
        {
            min = Vector3.Min(min, point);
            max = Vector3.Max(max, point);
        }
        return FromMinMax(min, max);
    }

    public Bounds Including(Bounds other) => FromMinMax(Vector3.Min(Min, other.Min), Vector3.Max(Max, other.Max));

    public bool Contains(Vector3 point)
    {
        var d = Vector3.Abs(point - Center);
        return d.X <= Extents.X && d.Y <= Extents.Y && d.Z <= Extents.Z;
    }

    public bool Touches(Bounds other)
    {
        var d = Vector3.Abs(other.Center - Center);
        var reach = Extents + other.Extents;
        return d.X <= reach.X && d.Y <= reach.Y && d.Z <= reach.Z;
    }

    /// <summary>Whether a straight way leads through the box, or ends in it.</summary>
    public bool IsCrossedBy(Vector3 from, Vector3 to)
    {
        var (way, offset) = ((to - from) / 2, (from + to) / 2 - Center);
        var half = Vector3.Abs(way);
        var d = Vector3.Abs(offset) - Extents - half;
        if (d.X > 0 || d.Y > 0 || d.Z > 0) return false;
        // The box may still lie beside the way: then one of the three directions at right angles to the way and to an edge tells them apart.
        var turned = Vector3.Abs(Vector3.Cross(way, offset));
        return turned.X <= Extents.Y * half.Z + Extents.Z * half.Y
            && turned.Y <= Extents.X * half.Z + Extents.Z * half.X
            && turned.Z <= Extents.X * half.Y + Extents.Y * half.X;
    }

    public float DistanceSquared(Vector3 point) => Vector3.Max(Vector3.Abs(point - Center) - Extents, Vector3.Zero).LengthSquared();

    /// <summary>The box along the axes around this one, placed by a matrix for row vectors.</summary>
    public Bounds Transform(in Matrix4x4 m) => new(
        Vector3.Transform(Center, m),
        Vector3.Abs(new Vector3(m.M11, m.M12, m.M13)) * Extents.X
        + Vector3.Abs(new Vector3(m.M21, m.M22, m.M23)) * Extents.Y
        + Vector3.Abs(new Vector3(m.M31, m.M32, m.M33)) * Extents.Z);
}
