using System.Numerics;

namespace Game;

/// <summary>A smooth path through points.</summary>
public sealed partial class SplinePath : Component
{
    public List<SplinePathControlPoint> controlPoints = [];

    /// <summary>What rides on the path looks back.</summary>
    public bool flipTangent;

    /// <summary>The places of the points as of the last look at the path; the first and the last one count twice.</summary>
    private readonly List<Vector3> _modControlPoint = [];

    /// <summary>The place at a share of the path, 0 to 1, and how the path is turned there.</summary>
    /// <param name="useFixedUpVector">Upright; otherwise leaning as the points do.</param>
    public void GetTrackerData(float time, out Vector3 outpos, out Quaternion outrot, bool useFixedUpVector)
    {
        (outpos, outrot) = (controlPoints.Count > 0 ? controlPoints[0].Transform.Position : Transform.Position, Quaternion.Identity);
        if (!ValidateCount()) return;
        ReadPlaces();
        var last = controlPoints.Count - 1;
        var at = Math.Clamp(time, 0, 1) * last;
        var segment = Math.Min((int)at, last - 1);
        var share = at - segment;
        outpos = CalcPositionAtTimeMod(segment, share);
        var up = useFixedUpVector ? Vector3.UnitY : LeanAt(segment, share);
        var tangent = outpos - CalcPositionAtTimeMod(segment, share - 0.1f);
        outrot = Rotation.Look(flipTangent ? -tangent : tangent, up);
    }

    /// <summary>On the curve from a point to the next one; zero where there is none.</summary>
    public Vector3 CalcPositionAtTimeMod(int t, float segidx) => t < 0 || t + 3 >= _modControlPoint.Count ? Vector3.Zero
        : Utility.CatMullRomPosition(_modControlPoint[t], _modControlPoint[t + 1], _modControlPoint[t + 2], _modControlPoint[t + 3], segidx);

    /// <summary>The same through the points as they are, so that the curve begins at the second one.</summary>
    public Vector3 CalcPositionAtTime(int t, float segidx) => t < 0 || t + 3 >= Math.Min(_modControlPoint.Count, controlPoints.Count) ? Vector3.Zero
        : Utility.CatMullRomPosition(PlaceOf(t), PlaceOf(t + 1), PlaceOf(t + 2), PlaceOf(t + 3), segidx);

    public bool ValidateCount() => controlPoints.Count > 1;

    protected override void OnFrame()
    {
        for (var i = controlPoints.Count - 1; i >= 0; i--)
            if (!controlPoints[i]) controlPoints.RemoveAt(i);
    }

    private void ReadPlaces()
    {
        _modControlPoint.Clear();
        _modControlPoint.Add(PlaceOf(0));
        for (var i = 0; i < controlPoints.Count; i++) _modControlPoint.Add(PlaceOf(i));
        _modControlPoint.Add(PlaceOf(controlPoints.Count - 1));
    }

    private Vector3 PlaceOf(int point) => controlPoints[point].Transform.Position;

    private Vector3 LeanAt(int segment, float share)
    {
        var (from, to) = (controlPoints[segment].Transform.Up, controlPoints[segment + 1].Transform.Up);
        return Vector3.Transform(from, Rotation.Slerp(Quaternion.Identity, Rotation.FromTo(from, to), share));
    }
}
