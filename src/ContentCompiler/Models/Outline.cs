using System.Numerics;

namespace ContentCompiler.Models;

/// <summary>Closed lines: their filling, and the ways to draw them.</summary>
internal static class Outline
{
    /// <summary>Divides a flat outline, which may have bays, into triangles that turn as it does.</summary>
    public static List<(int A, int B, int C)> Fill(Vector3[] points)
    {
        var normal = Vector3.Zero;
        for (var i = 0; i < points.Length; i++) normal += Vector3.Cross(points[i], points[(i + 1) % points.Length]);
        var left = Enumerable.Range(0, points.Length).ToList();
        var triangles = new List<(int, int, int)>();
        while (left.Count > 3)
        {
            var ear = FindEar(points, left, normal);
            triangles.Add((left[(ear + left.Count - 1) % left.Count], left[ear], left[(ear + 1) % left.Count]));
            left.RemoveAt(ear);
        }
        triangles.Add((left[0], left[1], left[2]));
        return triangles;
    }

    /// <summary>A round outline, or one with flat sides the nearer <paramref name="square"/> is to 1.</summary>
    public static Vector2[] Round(int sides, float square)
    {
        var points = new Vector2[sides];
        for (var i = 0; i < sides; i++)
        {
            // Half a step on, so that the first side faces forward.
            var (sin, cos) = MathF.SinCos((i + 0.5f) / sides * MathF.Tau);
            var reach = float.Lerp(1, 1 / MathF.Max(MathF.Abs(sin), MathF.Abs(cos)), square);
            points[i] = new Vector2(cos, sin) * reach;
        }
        return points;
    }

    /// <summary>A rectangle with cut corners.</summary>
    public static Vector2[] Box(float x, float z, float cut)
    {
        cut = MathF.Min(cut, MathF.Min(x, z) * 0.95f);
        return
        [
            new(x, cut - z), new(x, z - cut), new(x - cut, z), new(cut - x, z),
            new(-x, z - cut), new(-x, cut - z), new(cut - x, -z), new(x - cut, -z),
        ];
    }

    private static int FindEar(Vector3[] points, List<int> left, Vector3 normal)
    {
        var (best, bestArea) = (0, float.MinValue);
        for (var i = 0; i < left.Count; i++)
        {
            var (a, b, c) = (points[left[(i + left.Count - 1) % left.Count]], points[left[i]], points[left[(i + 1) % left.Count]]);
            var area = Vector3.Dot(Vector3.Cross(b - a, c - b), normal);
            if (area <= 0 || left.Any(other => Inside(points[other], a, b, c, normal))) continue;
            // The roundest ear leaves the best triangles.
            var roundness = area / MathF.Max(1e-9f, Vector3.DistanceSquared(a, c));
            if (roundness > bestArea) (best, bestArea) = (i, roundness);
        }
        return best;
    }

    private static bool Inside(Vector3 p, Vector3 a, Vector3 b, Vector3 c, Vector3 normal)
    {
        if (p == a || p == b || p == c) return false;
        return Vector3.Dot(Vector3.Cross(b - a, p - a), normal) >= 0
            && Vector3.Dot(Vector3.Cross(c - b, p - b), normal) >= 0
            && Vector3.Dot(Vector3.Cross(a - c, p - c), normal) >= 0;
    }
}
