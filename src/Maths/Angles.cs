namespace Maths;

/// <summary>Angles in degrees, which meet again after 360.</summary>
public static class Angles
{
    /// <summary>The same angle within 0 to 360.</summary>
    public static float Circle(float degrees)
    {
        var rest = degrees % 360;
        if (rest < 0) rest += 360;
        // A tiny negative angle rounds up to the full circle.
        return rest >= 360 ? 0 : rest;
    }

    /// <summary>The shortest way from one angle to another, −180 to 180.</summary>
    public static float Difference(float from, float to)
    {
        var turn = Circle(to - from);
        return turn > 180 ? turn - 360 : turn;
    }

    /// <summary>Goes the shortest way, never beyond either end.</summary>
    public static float Lerp(float from, float to, float t) => from + Difference(from, to) * Math.Clamp(t, 0, 1);
}
