using System.Numerics;

namespace Maths;

/// <summary>A smooth path through points. Fractions measure its length, so that what moves along it keeps its speed.</summary>
public sealed class BezierPath
{
    private const int SamplesAPiece = 32;

    /// <summary>The points with the two handles of each piece between them.</summary>
    private readonly Vector3[] _handles;
    private readonly float[] _lengths;

    public BezierPath(IReadOnlyList<Vector3> points)
    {
        if (points.Count < 2) throw new ArgumentException("A path needs two points.", nameof(points));
        _handles = Handles(points);
        _lengths = new float[(points.Count - 1) * SamplesAPiece + 1];
        for (var i = 1; i < _lengths.Length; i++)
            _lengths[i] = _lengths[i - 1] + Vector3.Distance(Sample((i - 1) / (float)SamplesAPiece), Sample(i / (float)SamplesAPiece));
    }

    public float Length => _lengths[^1];

    /// <summary>The point at a part of the length, 0 to 1.</summary>
    public Vector3 At(float fraction) => Sample(Locate(fraction));

    /// <summary>Where the path leads there, at length 1.</summary>
    public Vector3 Direction(float fraction)
    {
        var (a, b, c, d, t) = Piece(Locate(fraction));
        var rest = 1 - t;
        return ((b - a) * (rest * rest) + (c - b) * (2 * rest * t) + (d - c) * (t * t)).Unit();
    }

    /// <summary>
    /// The path runs through a point as the line between its neighbours does. Handles as long as a third of their piece keep it from
    /// looping where points lie close together.
    /// </summary>
    private static Vector3[] Handles(IReadOnlyList<Vector3> points)
    {
        var handles = new Vector3[(points.Count - 1) * 3 + 1];
        for (var i = 0; i < points.Count; i++)
        {
            var along = (points[Math.Min(i + 1, points.Count - 1)] - points[Math.Max(i - 1, 0)]).Unit() / 3;
            handles[i * 3] = points[i];
            if (i > 0) handles[i * 3 - 1] = points[i] - along * Vector3.Distance(points[i - 1], points[i]);
            if (i < points.Count - 1) handles[i * 3 + 1] = points[i] + along * Vector3.Distance(points[i], points[i + 1]);
        }
        return handles;
    }

    /// <summary>The place as a piece's number plus the part of that piece.</summary>
    private float Locate(float fraction)
    {
        var length = Math.Clamp(fraction, 0, 1) * Length;
        var found = Array.BinarySearch(_lengths, length);
        if (found >= 0) return found / (float)SamplesAPiece;
        var next = Math.Clamp(~found, 1, _lengths.Length - 1);
        var part = (length - _lengths[next - 1]) / (_lengths[next] - _lengths[next - 1]);
        return (next - 1 + part) / SamplesAPiece;
    }

    private Vector3 Sample(float place)
    {
        var (a, b, c, d, t) = Piece(place);
        var rest = 1 - t;
        return a * (rest * rest * rest) + b * (3 * rest * rest * t) + c * (3 * rest * t * t) + d * (t * t * t);
    }

    private (Vector3 A, Vector3 B, Vector3 C, Vector3 D, float T) Piece(float place)
    {
        var piece = Math.Clamp((int)place, 0, _handles.Length / 3 - 1);
        var at = piece * 3;
        return (_handles[at], _handles[at + 1], _handles[at + 2], _handles[at + 3], place - piece);
    }
}
