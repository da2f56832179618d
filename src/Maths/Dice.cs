using System.Numerics;

namespace Maths;

/// <summary>
/// The one source of chance, for the main thread. The same seed and the same calls give the same values; so the order in which the
/// game draws is part of its behaviour.
/// </summary>
public static class Dice
{
    private static ulong s_state = 1;

    public static void Seed(int seed) => s_state = (uint)seed;

    /// <summary>The upper bound is never drawn, unless both are equal.</summary>
    public static int Range(int from, int toExclusive)
    {
        if (toExclusive <= from) return from;
        var span = (ulong)((long)toExclusive - from);
        return (int)(from + (long)(Next() * span >> 32));
    }

    /// <summary>Both bounds may be drawn.</summary>
    public static float Range(float from, float to) => from + (to - from) * Value();

    /// <summary>0 to 1, both included.</summary>
    public static float Value() => (Next() >> 8) / (float)0xFFFFFF;

    /// <summary>A point inside the ball of radius 1, all places alike.</summary>
    public static Vector3 InsideSphere()
    {
        var height = Range(-1f, 1f);
        var angle = Range(0, MathF.Tau);
        var (sin, cos) = MathF.SinCos(angle);
        var side = MathF.Sqrt(1 - height * height);
        return new Vector3(side * cos, side * sin, height) * MathF.Cbrt(Value());
    }

    /// <summary>32 well mixed bits of a counter (the SplitMix64 generator).</summary>
    private static ulong Next()
    {
        var z = s_state += 0x9E3779B97F4A7C15;
        z = (z ^ (z >> 30)) * 0xBF58476D1CE4E5B9;
        z = (z ^ (z >> 27)) * 0x94D049BB133111EB;
        return (z ^ (z >> 31)) >> 32;
    }
}
