using System.Numerics;

namespace Game;

/// <summary>A smooth path through points.</summary>
public sealed partial class SplinePath : Component
{
    public List<SplinePathControlPoint> controlPoints = [];

    /// <summary>What rides on the path looks back.</summary>
    public bool flipTangent;

    /// <summary>The place at a share of the path, 0 to 1, and how the path is turned there.</summary>
    /// <param name="useFixedUpVector">Upright; otherwise leaning as the points do.</param>
    public void GetTrackerData(float time, out Vector3 outpos, out Quaternion outrot, bool useFixedUpVector)
    {
        (outpos, outrot) = (Transform.Position, Quaternion.Identity);
        if (controlPoints.Count == 0) return;
        var last = controlPoints.Count - 1;
        var at = Math.Clamp(time, 0, 1) * last;
        var segment = Math.Clamp((int)at, 0, Math.Max(0, last - 1));
        var share = at - segment;
        outpos = PointAt(segment, share);
        var up = useFixedUpVector ? Vector3.UnitY : Vector3.Lerp(UpOf(segment), UpOf(segment + 1), share).Unit();
        var tangent = outpos - PointAt(segment, share - 0.1f);
        outrot = Rotation.Look(flipTangent ? -tangent : tangent, up);
    }

    /// <summary>On the curve between a point and the next one; the first and last points count twice.</summary>
    private Vector3 PointAt(int segment, float s)
    {
        var (p0, p1, p2, p3) = (PlaceOf(segment - 1), PlaceOf(segment), PlaceOf(segment + 1), PlaceOf(segment + 2));
        return 0.5f * (2 * p1 + (p2 - p0) * s + (2 * p0 - 5 * p1 + 4 * p2 - p3) * (s * s) + (3 * p1 - p0 - 3 * p2 + p3) * (s * s * s));
    }

    private Vector3 PlaceOf(int point) => PointNear(point).Transform.Position;

    private Vector3 UpOf(int point) => PointNear(point).Transform.Up;

    private SplinePathControlPoint PointNear(int point) => controlPoints[Math.Clamp(point, 0, controlPoints.Count - 1)];
}
