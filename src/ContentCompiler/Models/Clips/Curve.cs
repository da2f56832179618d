using System.Numerics;

namespace ContentCompiler.Models.Clips;

/// <summary>A value that runs smoothly through its keys and never beyond them: it comes to rest where it turns back.</summary>
internal sealed class Curve
{
    private readonly List<(float Time, Vector3 Value)> _keys = [];

    public void Add(float time, Vector3 value) => _keys.Add((time, value));

    /// <param name="loop">The length after which the value begins anew; 0 when it does not.</param>
    public Vector3 At(float time, float loop)
    {
        if (_keys.Count == 1) return _keys[0].Value;
        if (loop > 0) time -= MathF.Floor(time / loop) * loop;
        var next = _keys.FindIndex(key => key.Time > time);
        if (loop <= 0 && next <= 0) return next == 0 ? _keys[0].Value : _keys[^1].Value;
        if (next < 0) next = _keys.Count;

        var (from, to) = (Key(next - 1, loop), Key(next, loop));
        if (loop > 0 && time < from.Time) time += loop;
        var length = to.Time - from.Time;
        if (length <= 0) return to.Value;
        var t = (time - from.Time) / length;
        var (start, end) = (SlopeAt(next - 1, loop) * length, SlopeAt(next, loop) * length);
        var (t2, t3) = (t * t, t * t * t);
        return from.Value * (2 * t3 - 3 * t2 + 1) + start * (t3 - 2 * t2 + t) + to.Value * (3 * t2 - 2 * t3) + end * (t3 - t2);
    }

    private Vector3 SlopeAt(int key, float loop)
    {
        if (loop <= 0 && (key == 0 || key == _keys.Count - 1)) return Vector3.Zero;
        var (before, own, after) = (Key(key - 1, loop), Key(key, loop), Key(key + 1, loop));
        var (left, right) = (Slope(before, own), Slope(own, after));
        return new Vector3(Gentler(left.X, right.X), Gentler(left.Y, right.Y), Gentler(left.Z, right.Z));
    }

    /// <summary>Keys before the first and after the last are those of the passes around.</summary>
    private (float Time, Vector3 Value) Key(int number, float loop)
    {
        var pass = number < 0 ? -1 : number / _keys.Count;
        var key = _keys[number - pass * _keys.Count];
        return loop > 0 ? (key.Time + pass * loop, key.Value) : key;
    }

    private static Vector3 Slope((float Time, Vector3 Value) from, (float Time, Vector3 Value) to) =>
        (to.Value - from.Value) / MathF.Max(1e-4f, to.Time - from.Time);

    /// <summary>The harmonic mean keeps a curve within its keys.</summary>
    private static float Gentler(float left, float right) => left * right <= 0 ? 0 : 2 * left * right / (left + right);
}
