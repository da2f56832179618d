using System.Numerics;

namespace Maths;

public static class Vectors
{
    private const float NearSquared = 1e-10f;

    /// <summary>The direction at length 1; zero when there is none, never NaN.</summary>
    public static Vector3 Unit(this Vector3 v)
    {
        var length = v.Length();
        return length > 1e-5f ? v / length : Vector3.Zero;
    }

    public static Vector2 Unit(this Vector2 v)
    {
        var length = v.Length();
        return length > 1e-5f ? v / length : Vector2.Zero;
    }

    /// <summary>True for points too close together to tell apart.</summary>
    public static bool Near(this Vector3 a, Vector3 b) => Vector3.DistanceSquared(a, b) < NearSquared;

    public static bool Near(this Vector2 a, Vector2 b) => Vector2.DistanceSquared(a, b) < NearSquared;

    /// <summary>Never beyond either end; the library's own form goes on.</summary>
    public static Vector3 Lerp(Vector3 from, Vector3 to, float t) => Vector3.Lerp(from, to, Math.Clamp(t, 0, 1));

    public static Vector2 Lerp(Vector2 from, Vector2 to, float t) => Vector2.Lerp(from, to, Math.Clamp(t, 0, 1));

    /// <summary>Moves towards a goal by at most so much.</summary>
    public static Vector3 Towards(Vector3 from, Vector3 goal, float most)
    {
        var way = goal - from;
        var length = way.Length();
        return length <= most || length == 0 ? goal : from + way * (most / length);
    }

    /// <inheritdoc cref="Towards(Vector3, Vector3, float)"/>
    public static Vector2 Towards(Vector2 from, Vector2 goal, float most)
    {
        var moved = Towards(new Vector3(from, 0), new Vector3(goal, 0), most);
        return new Vector2(moved.X, moved.Y);
    }

    /// <summary>The degrees between two directions, 0 to 180.</summary>
    public static float Angle(Vector3 a, Vector3 b) =>
        MathF.Acos(Math.Clamp(Vector3.Dot(a.Unit(), b.Unit()), -1, 1)) * Rotation.Degrees;
}
