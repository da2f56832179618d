namespace Engine.Tweens;

public static class Eases
{
    private const float Overshoot = 1.70158f;

    /// <summary>The eased form of a factor between 0 and 1; back and elastic eases leave that range on their way.</summary>
    public static float Apply(this Ease ease, float t)
    {
        if (ease <= Ease.Linear) return t;
        var (family, direction) = Math.DivRem((int)ease - 1, 3);
        return direction switch
        {
            0 => In(family, t),
            1 => 1 - In(family, 1 - t),
            _ => t < 0.5f ? In(family, t * 2) / 2 : 1 - In(family, 2 - t * 2) / 2,
        };
    }

    /// <summary>The families in the order of the enumeration; the other two directions are this one turned about.</summary>
    private static float In(int family, float t) => family switch
    {
        0 => 1 - MathF.Cos(t * MathF.PI / 2),
        >= 1 and <= 4 => MathF.Pow(t, family + 1),
        5 => t <= 0 ? 0 : MathF.Pow(2, 10 * t - 10),
        6 => 1 - MathF.Sqrt(MathF.Max(0, 1 - t * t)),
        7 => t * t * ((Overshoot + 1) * t - Overshoot),
        8 => t is <= 0 or >= 1 ? t : -MathF.Pow(2, 10 * t - 10) * MathF.Sin((t * 10 - 10.75f) * 2 * MathF.PI / 3),
        _ => 1 - Bounce(1 - t),
    };

    private static float Bounce(float t)
    {
        const float Height = 7.5625f;
        const float Length = 2.75f;
        return t switch
        {
            < 1 / Length => Height * t * t,
            < 2 / Length => Height * (t -= 1.5f / Length) * t + 0.75f,
            < 2.5f / Length => Height * (t -= 2.25f / Length) * t + 0.9375f,
            _ => Height * (t -= 2.625f / Length) * t + 0.984375f,
        };
    }
}
