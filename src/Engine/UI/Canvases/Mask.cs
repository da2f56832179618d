using System.Numerics;

namespace Engine.UI;

/// <summary>Shows what is below its object only inside its rectangle, whose corners may be round.</summary>
public sealed partial class Mask : UIComponent
{
    private const int CornerSteps = 8;

    private float _radius;
    private ClipRegion? _region;
    private (Matrix4x4 Matrix, Vector2 Min, Vector2 Max, float Radius, ClipRegion? Outer) _regionOf;

    /// <summary>How round the corners are; half the width makes a circle of a square.</summary>
    public float Radius
    {
        get => _radius;
        set
        {
            _radius = value;
            Canvas.MarkAbove(Transform);
        }
    }

    protected override void OnEnabled() => Canvas.MarkAbove(Transform);

    protected override void OnDisabled() => Canvas.MarkAbove(Transform);

    protected override void OnSizeChanged() => Canvas.MarkAbove(Transform);

    /// <summary>
    /// What is visible of an outer mask's region, in the space that the matrix leads to. It is kept, since a canvas asks again whenever
    /// anything on it changes.
    /// </summary>
    internal ClipRegion GetRegion(in Matrix4x4 matrix, ClipRegion? outer)
    {
        var wanted = (matrix, Rect.Min, Rect.Max, _radius, outer);
        if (_region is not null && _regionOf == wanted) return _region;
        _regionOf = wanted;
        var own = MakeRegion(matrix);
        return _region = outer?.Cut(own) ?? own;
    }

    private ClipRegion MakeRegion(in Matrix4x4 matrix)
    {
        var (min, max) = (Rect.Min, Rect.Max);
        var radius = MathF.Min(_radius, MathF.Min(Rect.Width, Rect.Height) / 2);
        if (radius <= 0)
            return new ClipRegion([To(min, matrix), To(new(min.X, max.Y), matrix), To(max, matrix), To(new(max.X, min.Y), matrix)]);

        var points = new Vector2[4 * (CornerSteps + 1)];
        for (var corner = 0; corner < 4; corner++)
        {
            var center = new Vector2(corner < 2 ? min.X + radius : max.X - radius, corner is 0 or 3 ? min.Y + radius : max.Y - radius);
            for (var step = 0; step <= CornerSteps; step++)
            {
                // From below the first corner round to the left, then on with the clock.
                var (sin, cos) = MathF.SinCos((corner + (float)step / CornerSteps) * MathF.PI / 2);
                points[corner * (CornerSteps + 1) + step] = To(center + new Vector2(-sin, -cos) * radius, matrix);
            }
        }
        return new ClipRegion(points);
    }

    private static Vector2 To(Vector2 point, in Matrix4x4 matrix) => Vector2.Transform(point, matrix);
}
