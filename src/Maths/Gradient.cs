namespace Maths;

/// <summary>A colour over time, blended between its keys; outside them it holds the end colours. It never changes, so many may share it.</summary>
public sealed class Gradient(params (float Time, Color Color)[] keys)
{
    public static readonly Gradient White = new((0, Color.White));

    private readonly (float Time, Color Color)[] _keys = [.. keys.OrderBy(key => key.Time)];

    public IReadOnlyList<(float Time, Color Color)> Keys => _keys;

    public Color At(float time)
    {
        if (_keys.Length == 0) return Color.White;
        if (time <= _keys[0].Time) return _keys[0].Color;
        if (time >= _keys[^1].Time) return _keys[^1].Color;
        var next = 1;
        while (_keys[next].Time <= time) next++;
        var (from, to) = (_keys[next - 1], _keys[next]);
        return Color.Lerp(from.Color, to.Color, (time - from.Time) / (to.Time - from.Time));
    }
}
