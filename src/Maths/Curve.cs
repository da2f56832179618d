/*
 * Evaluates a cubic through keys sorted by time. Both constructors sort into a new array, which At
 * relies on to find the two keys around a time before Between blends them.
 */
namespace Maths;

/// <summary>A value over time, smooth between its keys; outside them it holds the end values. It never changes, so many may share it.</summary>
public sealed class Curve
{
    public static readonly Curve Linear = new((0, 0), (1, 1));

    private readonly CurveKey[] _keys;

    /// <summary>
    /// The sort is stable, so keys with equal times keep their given order.
    /// </summary>
    public Curve(params CurveKey[] keys) => _keys = [.. keys.OrderBy(key => key.Time)];

    /// <summary>Straight lines from point to point.</summary>
    public Curve(params (float Time, float Value)[] points)
    {
        var sorted = points.OrderBy(point => point.Time).ToArray();
        _keys = new CurveKey[sorted.Length];
        // A key arrives with the slope of the piece before it and leaves with that of the piece
        // after.
        for (var i = 0; i < sorted.Length; i++)
            _keys[i] = new CurveKey(sorted[i].Time, sorted[i].Value, Slope(sorted, i - 1), Slope(sorted, i));
    }

    public IReadOnlyList<CurveKey> Keys => _keys;

    public float At(float time)
    {
        if (_keys.Length == 0) return 0;
        if (time <= _keys[0].Time) return _keys[0].Value;
        if (time >= _keys[^1].Time) return _keys[^1].Value;
        // The last key lies beyond time, so the search ends there at the latest. Passing equal
        // times makes the later of two keys win and keeps the span above zero.
        var next = 1;
        while (_keys[next].Time <= time) next++;
        return Between(_keys[next - 1], _keys[next], time);
    }

    private static float Between(in CurveKey a, in CurveKey b, float time)
    {
        var span = b.Time - a.Time;
        var t = (time - a.Time) / span;
        var rest = 1 - t;
        // Slopes are per unit of time, hence the factor span. From (0, 0) to (1, 1) with slopes 1,
        // t = 0.25 gives 0.15625 + 0.09375 = 0.25.
        return a.Value * (1 + 2 * t) * rest * rest + b.Value * (3 - 2 * t) * t * t
            + (a.SlopeOut * rest - b.SlopeIn * t) * t * rest * span;
    }

    private static float Slope((float Time, float Value)[] points, int from)
    {
        // The outer sides of the end keys have no piece, so their slope is 0.
        if (from < 0 || from + 1 >= points.Length) return 0;
        var span = points[from + 1].Time - points[from].Time;
        // Points at the same time form a jump; 0 avoids dividing by zero.
        return span <= 0 ? 0 : (points[from + 1].Value - points[from].Value) / span;
    }
}
