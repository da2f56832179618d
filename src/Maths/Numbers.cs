namespace Maths;

public static class Numbers
{
    /// <summary>True when two numbers differ by no more than rounding does.</summary>
    public static bool Near(this float a, float b) =>
        MathF.Abs(b - a) < MathF.Max(1e-6f * MathF.Max(MathF.Abs(a), MathF.Abs(b)), 8 * float.Epsilon);

    /// <summary>From a at 0 to b at 1, never beyond either.</summary>
    public static float Lerp(float a, float b, float t) => LerpFree(a, b, Math.Clamp(t, 0, 1));

    /// <summary>Goes on beyond both ends, for movements that overshoot.</summary>
    public static float LerpFree(float a, float b, float t) => a + (b - a) * t;

    /// <summary>Moves towards a goal by at most so much.</summary>
    public static float Towards(float from, float goal, float most) =>
        MathF.Abs(goal - from) <= most ? goal : from + MathF.CopySign(most, goal - from);
}
