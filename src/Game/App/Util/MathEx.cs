namespace Game;

/// <summary>Clamps, wrap-arounds and cuts of counters and displayed values.</summary>
public static class MathEx
{
    public static float toFloat(bool value) => value ? 1 : 0;

    public static float abs(float value) => MathF.Abs(value);

    public static int ceilInt(float value) => (int)MathF.Ceiling(value);

    /// <summary>The sign, 0 for zero.</summary>
    public static float unit(float value) => value > 0 ? 1 : value < 0 ? -1 : 0;

    public static bool near(float value, float to) => value.Near(to);

    /// <summary>The upper bound lies outside.</summary>
    public static bool inrange(float value, float min, float max) => min <= value && value < max;

    public static int ClampMin(int value, int min) => Math.Max(value, min);

    public static float ClampMax(float value, float max) => value > max ? max : value;

    public static int ClampMax(int value, int max) => Math.Min(value, max);

    public static float ClampZero(float value) => value < 0 ? 0 : value;

    public static int ClampZero(int value) => Math.Max(value, 0);

    public static long ClampZero(long value) => Math.Max(value, 0);

    public static decimal Clamp(decimal val, decimal min, decimal max) => val < min ? min : val > max ? max : val;

    /// <summary>Beyond one end comes the other.</summary>
    public static int Repeat(int value, int max) => Repeat(value, 0, max);

    /// <inheritdoc cref="Repeat(int, int)"/>
    public static int Repeat(int value, int min, int max) => value > max ? min : value < min ? max : value;

    /// <summary>0 for an empty or missing array.</summary>
    public static int Min(int[]? value) => value.IsNullOrEmpty() ? 0 : value!.Min();

    /// <summary>Cuts to one decimal, toward zero. Seven digits of the number count, so 0.7 stays 0.7.</summary>
    public static float TruncateF1(float fValue) => (float)((int)((decimal)fValue * 10) * 0.1m);

    /// <summary>Cuts to two decimals, as <see cref="TruncateF1"/> does.</summary>
    public static float TruncateF2(float fValue) => (float)((int)((decimal)fValue * 100) * 0.01m);

    /// <summary>Cuts to two decimals; what lies a hair below a hundredth counts as that hundredth.</summary>
    public static decimal TruncateF2(decimal value) => (int)(value * 100 + 0.000001m) * 0.01m;
}
