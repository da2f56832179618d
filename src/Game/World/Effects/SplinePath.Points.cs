/*
 * Looks up, adds and removes the points of a path; their order in controlPoints is the order of
 * travel. AddBeside picks index and place for a new point, and Insert creates its scene object,
 * lists it and renumbers the names. Neighbours and the start and end checks need at least two
 * points, while the plain first and last getters give null only on an empty list.
 */
using System.Numerics;

namespace Game;

// The points, for those who lay out a path.
[Waiting("For effects; none needs it yet.")]
public sealed partial class SplinePath
{
    private const string PointName = "ControlPoint";

    public bool IsStartPoint(SplinePathControlPoint cp) => ValidateCount() && controlPoints[0] == cp;

    public bool IsEndPoint(SplinePathControlPoint cp) => ValidateCount() && controlPoints[^1] == cp;

    /// <summary>The neighbour; the point itself where there is none.</summary>
    public SplinePathControlPoint? GetNextControlPoint(SplinePathControlPoint cp) => NeighbourOf(cp, 1);

    public SplinePathControlPoint? GetPrevControlPoint(SplinePathControlPoint cp) => NeighbourOf(cp, -1);

    public SplinePathControlPoint? GetStartControlPoint() => controlPoints.FirstOrDefault();

    public SplinePathControlPoint? GetEndControlPoint() => controlPoints.LastOrDefault();

    /// <summary>Makes the path longer by a point where it ends.</summary>
    public void AddControlPoint()
    {
        if (GetEndControlPoint() is { } end) AddNext(end);
        else Insert(0, Transform.Position);
    }

    public void AddControlPoint(SplinePathControlPoint cp)
    {
        controlPoints.Add(cp);
        UpdateControlPointNames();
    }

    public void RemoveControlPoint(SplinePathControlPoint cp)
    {
        // Only the list entry goes; the scene object of the point stays.
        controlPoints.Remove(cp);
        UpdateControlPointNames();
    }

    /// <summary>Makes a point half-way to the next one.</summary>
    public void AddNext(SplinePathControlPoint cp) => AddBeside(cp, after: 1);

    public void AddPrev(SplinePathControlPoint cp) => AddBeside(cp, after: 0);

    public void UpdateControlPointNames()
    {
        for (var i = 0; i < controlPoints.Count; i++) controlPoints[i].Name = $"{PointName}{i}";
    }

    private void AddBeside(SplinePathControlPoint cp, int after)
    {
        var index = controlPoints.IndexOf(cp);
        if (index < 0) return;
        var isAtEnd = after == 1 ? index == controlPoints.Count - 1 : index == 0;
        // The curve is computed from the places stored here, so they must be read afresh before
        // the call below.
        ReadPlaces();
        // Beyond either end there is no segment to halve, so the new point starts on top of cp.
        // With three points, AddNext on point 1 takes the middle of segment 1 and inserts at 2;
        // the old point 2 becomes ControlPoint3.
        Insert(index + after, isAtEnd ? PlaceOf(index) : CalcPositionAtTimeMod(index - 1 + after, 0.5f));
    }

    private void Insert(int index, Vector3 place)
    {
        var point = new SceneObject(PointName, Transform) { Layer = Owner.Layer };
        point.Transform.Position = place;
        controlPoints.Insert(index, point.AddComponent<SplinePathControlPoint>());
        UpdateControlPointNames();
    }

    private SplinePathControlPoint? NeighbourOf(SplinePathControlPoint cp, int step)
    {
        if (!ValidateCount()) return null;
        var index = controlPoints.IndexOf(cp);
        // An end point gets itself back through the clamp, and so does a point that is not in the
        // list.
        return index < 0 ? cp : controlPoints[Math.Clamp(index + step, 0, controlPoints.Count - 1)];
    }
}
