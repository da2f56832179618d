using System.Numerics;

namespace ContentCompiler.Sprites;

/// <summary>What lies between two heights. Triangles that reach beyond them are cut, so that a bust ends in a straight line.</summary>
internal readonly record struct Slice(float Bottom, float Top)
{
    /// <summary>The corners of the triangles that are left of one.</summary>
    public IEnumerable<(Vector3 Place, Vector3 Color)> Of((Vector3 Place, Vector3 Color)[] triangle)
    {
        var left = Cut(Cut(triangle, Bottom, 1), Top, -1);
        for (var i = 2; i < left.Count; i++)
        {
            yield return left[0];
            yield return left[i - 1];
            yield return left[i];
        }
    }

    private static IReadOnlyList<(Vector3 Place, Vector3 Color)> Cut(IReadOnlyList<(Vector3 Place, Vector3 Color)> corners, float height, int side)
    {
        if (corners.All(Inside)) return corners;
        var left = new List<(Vector3, Vector3)>();
        for (var i = 0; i < corners.Count; i++)
        {
            var (from, to) = (corners[i], corners[(i + 1) % corners.Count]);
            if (Inside(from)) left.Add(from);
            if (Inside(from) == Inside(to)) continue;
            var way = (height - from.Place.Y) / (to.Place.Y - from.Place.Y);
            left.Add((Vector3.Lerp(from.Place, to.Place, way), Vector3.Lerp(from.Color, to.Color, way)));
        }
        return left;

        bool Inside((Vector3 Place, Vector3 Color) corner) => (corner.Place.Y - height) * side >= 0;
    }
}
