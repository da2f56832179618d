using Maths;

namespace Engine;

/// <summary>A number for particles: one value, a value drawn between two, or the same along curves, which a factor scales.</summary>
public readonly record struct Varying
{
    public Varying(float value) => (Min, Max) = (value, value);

    public Varying(float min, float max) => (Kind, Min, Max) = (VaryingKind.BetweenConstants, min, max);

    public Varying(Curve curve, float factor = 1) => (Kind, MinCurve, MaxCurve, Factor) = (VaryingKind.Curve, curve, curve, factor);

    public Varying(Curve min, Curve max, float factor) => (Kind, MinCurve, MaxCurve, Factor) = (VaryingKind.BetweenCurves, min, max, factor);

    public VaryingKind Kind { get; }

    public float Min { get; private init; }

    /// <summary>The value itself when there is only one.</summary>
    public float Max { get; private init; }

    public Curve? MinCurve { get; }

    public Curve? MaxCurve { get; }

    /// <summary>Multiplies what the curves give.</summary>
    public float Factor { get; private init; } = 1;

    public static implicit operator Varying(float value) => new(value);

    public static Varying operator *(Varying value, float by) => value.MaxCurve == null
        ? value with { Min = value.Min * by, Max = value.Max * by }
        : value with { Factor = value.Factor * by };

    /// <param name="time">0 to 1 along the curves.</param>
    /// <param name="chance">0 to 1 between the two values.</param>
    public float At(float time, float chance)
    {
        if (MaxCurve == null) return Min + (Max - Min) * chance;
        var max = MaxCurve.At(time);
        var min = Kind == VaryingKind.BetweenCurves ? MinCurve!.At(time) : max;
        return (min + (max - min) * chance) * Factor;
    }
}
