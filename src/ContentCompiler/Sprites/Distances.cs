/*
 * Measures the distance from a point to a form, in the units of the points given. ToPath and
 * ToPolygon take the least of what ToSegment gives for their edges. Only ToBox and ToPolygon know
 * an inside and turn negative there; the other two measure to a bare line.
 */
using System.Numerics;

namespace ContentCompiler.Sprites;

/// <summary>How far points lie from the edges of simple forms; negative inside.</summary>
internal static class Distances
{
    public static float ToBox(Vector2 point, Vector2 center, Vector2 half, float radius)
    {
        // The box is shrunk by the radius, which is taken off again at the end and so rounds the
        // corners. With half (10, 10) and radius 2, a point (11, 12) from the center gives off (3,
        // 4), length 5 and distance 3.
        var off = Vector2.Abs(point - center) - half + new Vector2(radius);
        return Vector2.Max(off, Vector2.Zero).Length() + MathF.Min(MathF.Max(off.X, off.Y), 0) - radius;
    }

    public static float ToSegment(Vector2 point, Vector2 from, Vector2 to)
    {
        var along = to - from;
        // The clamp keeps the nearest point between the ends; two equal ends would divide by zero,
        // so they count as one point.
        var share = along == Vector2.Zero ? 0 : Math.Clamp(Vector2.Dot(point - from, along) / along.LengthSquared(), 0, 1);
        return Vector2.Distance(point, from + along * share);
    }

    public static float ToPath(Vector2 point, Vector2[] path)
    {
        // Stays the answer when the path has fewer than two points.
        var nearest = float.MaxValue;
        for (var i = 1; i < path.Length; i++) nearest = MathF.Min(nearest, ToSegment(point, path[i - 1], path[i]));
        return nearest;
    }

    public static float ToPolygon(Vector2 point, Vector2[] corners)
    {
        var inside = false;
        var nearest = float.MaxValue;
        // Beginning with j at the last corner closes the form without repeating its first corner.
        for (int i = 0, j = corners.Length - 1; i < corners.Length; j = i++)
        {
            var (a, b) = (corners[i], corners[j]);
            nearest = MathF.Min(nearest, ToSegment(point, a, b));
            // Counts the edges that a ray to the right crosses; an odd number means inside. A
            // level edge fails the first test, so the division never meets a zero height.
            if (a.Y > point.Y != b.Y > point.Y && point.X < (b.X - a.X) * (point.Y - a.Y) / (b.Y - a.Y) + a.X) inside = !inside;
        }
        return inside ? -nearest : nearest;
    }
}
