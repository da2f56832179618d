using System.Numerics;
using Maths;

namespace Engine;

/// <summary>
/// Tells roughly where something stands between the sun and the ground, so that shadows need not be looked up for each pixel of the rest.
/// Its squares lie like the texels of the shadow map.
/// </summary>
internal sealed class ShadeMap
{
    private const int Squares = 64;

    /// <summary>The light moves what is higher apart; so it is cut into slices that it moves no farther than this, in metres.</summary>
    private const float Slice = 1;

    private const int MostSlices = 16;

    /// <summary>Ground is never in the shadow of what stands out so little.</summary>
    private const float Even = 0.02f;

    /// <summary>The highest that throws a shadow through each square.</summary>
    private readonly float[] _tops = new float[Squares * Squares];

    private Matrix4x4 _toMap;

    public void Begin(in Matrix4x4 toMap)
    {
        _toMap = toMap;
        Array.Fill(_tops, float.MinValue);
    }

    public void Add(in Bounds thing)
    {
        var (bottom, height) = (thing.Center.Y - thing.Extents.Y, thing.Extents.Y * 2);
        var shift = new Vector2(_toMap.M21 / _toMap.M11, _toMap.M22 / _toMap.M32).Length() * height;
        var slices = Math.Clamp((int)MathF.Ceiling(shift / Slice), 1, MostSlices);
        for (var i = 0; i < slices; i++)
        {
            var (low, high) = (bottom + height * i / slices, bottom + height * (i + 1) / slices);
            var (left, top, right, end) = SquaresOf(thing, low, high);
            for (var y = top; y <= end && left <= right; y++)
                foreach (ref var square in _tops.AsSpan(y * Squares + left, right - left + 1))
                    square = MathF.Max(square, high);
        }
    }

    /// <summary>Whether any of it lies where shadows are drawn.</summary>
    public bool Reaches(in Bounds thing)
    {
        var (left, top, right, end) = SquaresOf(thing, thing.Center.Y - thing.Extents.Y, thing.Center.Y + thing.Extents.Y);
        return left <= right && top <= end;
    }

    public bool MayFallOn(in Bounds ground)
    {
        var height = ground.Center.Y + ground.Extents.Y;
        var (left, top, right, end) = SquaresOf(ground, ground.Center.Y - ground.Extents.Y, height);
        for (var y = top; y <= end && left <= right; y++)
            foreach (var square in _tops.AsSpan(y * Squares + left, right - left + 1))
                if (square > height + Even) return true;
        return false;
    }

    /// <summary>The squares that a slice of a box touches, the last ones included; none where it lies beside the map.</summary>
    private (int Left, int Top, int Right, int End) SquaresOf(in Bounds box, float low, float high)
    {
        var (left, right) = Range(box.Center.X, box.Extents.X, _toMap.M11, _toMap.M21, _toMap.M41);
        var (top, end) = Range(box.Center.Z, box.Extents.Z, _toMap.M32, _toMap.M22, _toMap.M42);
        return (left, top, right, end);

        (int First, int Last) Range(float center, float extent, float scale, float push, float offset)
        {
            var middle = center * scale + offset;
            var reach = extent * MathF.Abs(scale);
            var (least, most) = (middle - reach + MathF.Min(low * push, high * push), middle + reach + MathF.Max(low * push, high * push));
            return (Math.Max(SquareAt(least), 0), Math.Min(SquareAt(most), Squares - 1));
        }

        static int SquareAt(float place) => (int)MathF.Floor(Math.Clamp(place + 1, -1, 3) * (Squares / 2));
    }
}
