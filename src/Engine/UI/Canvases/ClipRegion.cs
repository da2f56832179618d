using System.Numerics;

namespace Engine.UI;

/// <summary>A convex region, its corners clockwise, that triangles are cut to.</summary>
internal sealed class ClipRegion
{
    private const float Twin = 1e-4f;

    private readonly Vector2[] _points;
    private readonly bool _upright;

    public ClipRegion(Vector2[] points)
    {
        // Corners that all but coincide would have an edge in any direction.
        if (HasTwins(points)) points = [.. points.Where((point, i) => Vector2.DistanceSquared(point, points[i == 0 ? ^1 : i - 1]) > Twin)];
        // A mask that is mirrored turns the other way round.
        if (Area(points) > 0) Array.Reverse(points);
        _points = points;
        Min = Max = points.Length > 0 ? points[0] : Vector2.Zero;
        foreach (var point in points)
        {
            Min = Vector2.Min(Min, point);
            Max = Vector2.Max(Max, point);
        }
        var size = Max - Min;
        _upright = points.Length == 4 && MathF.Abs(MathF.Abs(Area(points)) - size.X * size.Y) <= 1e-3f * size.X * size.Y + 1e-6f;
    }

    public Vector2 Min { get; }

    public Vector2 Max { get; }

    public bool Misses(Vector2 min, Vector2 max) => min.X >= Max.X || min.Y >= Max.Y || max.X <= Min.X || max.Y <= Min.Y;

    /// <summary>True when nothing between the corners has to be cut.</summary>
    public bool Holds(Vector2 min, Vector2 max) =>
        _upright
            ? min.X >= Min.X && min.Y >= Min.Y && max.X <= Max.X && max.Y <= Max.Y
            : Contains(min) && Contains(max) && Contains(new Vector2(min.X, max.Y)) && Contains(new Vector2(max.X, min.Y));

    public bool Contains(Vector2 point)
    {
        for (var i = 0; i < _points.Length; i++)
            if (Side(i, point) < 0) return false;
        return _points.Length > 0;
    }

    /// <summary>The part of another region that lies in this one.</summary>
    public ClipRegion Cut(ClipRegion other)
    {
        Span<DrawVertex> first = stackalloc DrawVertex[other._points.Length + _points.Length + 2];
        Span<DrawVertex> second = stackalloc DrawVertex[first.Length];
        for (var i = 0; i < other._points.Length; i++) first[i] = new DrawVertex(new Vector3(other._points[i], 0), default, 0);
        var count = Cut(ref first, ref second, other._points.Length);
        var points = new Vector2[count];
        for (var i = 0; i < count; i++) points[i] = new Vector2(first[i].Position.X, first[i].Position.Y);
        return new ClipRegion(points);
    }

    /// <summary>So many corners a triangle may have after it was cut.</summary>
    public int MostCorners => _points.Length + 4;

    /// <summary>Cuts a convex polygon edge by edge; the rest stands in <paramref name="polygon"/>, its number of corners is answered.</summary>
    public int Cut(ref Span<DrawVertex> polygon, ref Span<DrawVertex> spare, int count)
    {
        for (var edge = 0; edge < _points.Length && count > 0; edge++)
        {
            var kept = 0;
            var last = polygon[count - 1];
            var lastSide = Side(edge, Flat(last));
            for (var i = 0; i < count; i++)
            {
                var next = polygon[i];
                var side = Side(edge, Flat(next));
                if (side >= 0 != lastSide >= 0) spare[kept++] = Between(last, next, lastSide / (lastSide - side));
                if (side >= 0) spare[kept++] = next;
                (last, lastSide) = (next, side);
            }
            var cut = spare;
            spare = polygon;
            polygon = cut;
            count = kept;
        }
        return count;
    }

    /// <summary>Positive to the right of an edge, which is inside.</summary>
    private float Side(int edge, Vector2 point)
    {
        var from = _points[edge];
        var along = _points[edge + 1 == _points.Length ? 0 : edge + 1] - from;
        return along.Y * (point.X - from.X) - along.X * (point.Y - from.Y);
    }

    private static DrawVertex Between(in DrawVertex a, in DrawVertex b, float t) =>
        new(Vector3.Lerp(a.Position, b.Position, t), Vector2.Lerp(a.Uv, b.Uv, t), t < 0.5f ? a.Color : b.Color);

    private static Vector2 Flat(in DrawVertex vertex) => new(vertex.Position.X, vertex.Position.Y);

    private static bool HasTwins(Vector2[] points)
    {
        for (var i = 0; i < points.Length; i++)
            if (Vector2.DistanceSquared(points[i], points[i == 0 ? ^1 : i - 1]) <= Twin) return true;
        return false;
    }

    /// <summary>Positive for corners against the clock.</summary>
    private static float Area(ReadOnlySpan<Vector2> points)
    {
        var sum = 0f;
        for (var i = 0; i < points.Length; i++)
        {
            var (a, b) = (points[i], points[i + 1 == points.Length ? 0 : i + 1]);
            sum += a.X * b.Y - b.X * a.Y;
        }
        return sum / 2;
    }
}
