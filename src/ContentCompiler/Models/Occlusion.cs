/*
 * Sends rays from a point in evenly spread directions against triangles sorted into a grid of
 * cubes, to measure how much light arrives or whether the point is shut in. The constructor must
 * collect the triangles, measure their bounds, enter them into cells and pack the cells in this
 * order, as each step needs the one before. OpennessAt weighs the nearest hit in each direction,
 * while Hides stops at the first direction that is free. Both only read the grid; what Hides
 * remembers between calls lives in the caller's View.
 */
using System.Numerics;
using System.Runtime.Intrinsics;

namespace ContentCompiler.Models;

/// <summary>
/// Tells how open a point is to the sky around it. Painted into the colours it gives the soft gradients in folds and corners that
/// make plain shapes look modelled.
/// </summary>
internal sealed class Occlusion
{
    private const int Rays = 48;
    private const int CellsAcross = 24;

    private static readonly Vector3[] s_directions = SpreadDirections();

    private readonly List<(Vector3 A, Vector3 AB, Vector3 AC)> _triangles = [];
    private readonly List<int>[] _cells = new List<int>[CellsAcross * CellsAcross * CellsAcross];
    /// <summary>
    /// The triangles of _cells in groups of eight, null for an empty cell. Blocked counts on both
    /// holding them in the same order.
    /// </summary>
    private readonly EightTriangles[]?[] _packed;
    private readonly Vector3 _min;
    private readonly float _cell;
    private readonly float _reach;

    /// <param name="reach">How far away things still cast their shade.</param>
    public Occlusion(IEnumerable<Piece> pieces, float reach)
    {
        _reach = reach;
        foreach (var piece in pieces)
            for (var i = 0; i < piece.Shape.Triangles.Count / 3; i++)
                _triangles.Add((piece.PositionOf(i, 0), piece.PositionOf(i, 1) - piece.PositionOf(i, 0), piece.PositionOf(i, 2) - piece.PositionOf(i, 0)));
        var (min, max) = (new Vector3(float.MaxValue), new Vector3(float.MinValue));
        foreach (var (a, ab, ac) in _triangles)
        {
            min = Vector3.Min(min, Vector3.Min(a, Vector3.Min(a + ab, a + ac)));
            max = Vector3.Max(max, Vector3.Max(a, Vector3.Max(a + ab, a + ac)));
        }
        // The margin keeps corners on the border inside the grid. The longest side sets the cell
        // for all axes: a model 2.398 long gives 2.4 / 24 = 0.1.
        _min = min - new Vector3(0.001f);
        var size = max - min + new Vector3(0.002f);
        _cell = MathF.Max(size.X, MathF.Max(size.Y, size.Z)) / CellsAcross;
        for (var i = 0; i < _triangles.Count; i++) Enter(i);
        _packed = Array.ConvertAll(_cells, inside => inside == null ? null : EightTriangles.Pack(_triangles, inside));
    }

    /// <summary>1 for a point in the open, towards 0 the deeper it lies.</summary>
    /// <param name="ground">Whether the ground below the model takes its half of the light.</param>
    public float OpennessAt(Vector3 point, Vector3 normal, bool ground)
    {
        var (open, all) = (0f, 0f);
        // Lifted off the surface, so that the rays don't hit the very triangle the point lies on.
        var from = point + normal * (_reach * 0.01f);
        foreach (var direction in s_directions)
        {
            var weight = Vector3.Dot(direction, normal);
            if (weight <= 0.05f) continue;
            all += weight;
            var free = Free(from, direction);
            // The ground is the plane at height 0, and a ray meets it after from.Y / -direction.Y.
            // With from.Y 0.2, reach 1 and direction.Y -0.5 that is 0.35 + 0.4 = 0.75; at or below
            // the ground 0.35 remains.
            if (ground && direction.Y < 0) free = MathF.Min(free, MathF.Min(1, 0.35f + MathF.Max(0, from.Y) / _reach / -direction.Y));
            open += weight * free;
        }
        return all == 0 ? 1 : open / all;
    }

    /// <summary>True for a point that is shut in: nothing of it can be seen from outside.</summary>
    /// <param name="last">What decided about the point before, which often decides about its neighbour.</param>
    public bool Hides(Vector3 point, Vector3 normal, View last)
    {
        // Blocked looks up a remembered triangle first, which needs at least one to exist.
        if (_triangles.Count == 0) return false;
        var from = point + normal * 0.002f;
        for (var i = 0; i < s_directions.Length; i++)
        {
            // Starts with the direction that was open last time and wraps round, so that all are
            // tried before the point counts as hidden.
            var way = (last.Open + i) % s_directions.Length;
            var direction = s_directions[way];
            if (Vector3.Dot(direction, normal) <= 0.02f || Blocked(from, direction, ref last.Blocking[way])) continue;
            last.Open = way;
            return false;
        }
        return true;
    }

    /// <summary>0 when something lies close by in this direction, 1 when nothing does within reach.</summary>
    private float Free(Vector3 from, Vector3 direction) => MathF.Sqrt(NearestHit(from, direction, _reach) / _reach);

    /// <summary>
    /// The nearest parameter comes in as the limit and shrinks with each closer hit, which also
    /// shortens the walk. Without a hit the limit itself comes back, which Free turns into 1.
    /// </summary>
    private float NearestHit(Vector3 from, Vector3 direction, float nearest)
    {
        var last = -1;
        var ray = new EightTriangles.Ray(from, direction);
        for (var way = 0f; way < nearest + _cell; way += _cell * 0.5f)
        {
            var cell = CellAt(from + direction * way);
            // A cell outside the grid is passed over and doesn't end the walk, because the ray may
            // still enter. Half steps often land in the same cell twice, hence the check against
            // last.
            if (cell < 0 || cell == last || _packed[cell] is not { } inside) continue;
            last = cell;
            foreach (ref readonly var triangles in inside.AsSpan())
            {
                var hits = triangles.Hit(ray);
                if (!Vector256.LessThanAny(hits, Vector256.Create(nearest))) continue;
                for (var i = 0; i < Vector256<float>.Count; i++) nearest = MathF.Min(nearest, hits[i]);
            }
        }
        return nearest;
    }

    /// <summary>
    /// Tries the remembered triangle before walking the grid, and stores the new one when another
    /// blocks. A wrong memory costs time but doesn't change the answer.
    /// </summary>
    private bool Blocked(Vector3 from, Vector3 direction, ref int blocking)
    {
        if (Hit(blocking, from, direction) < float.MaxValue) return true;
        var last = -1;
        var ray = new EightTriangles.Ray(from, direction);
        // The diagonal of the cube is about 1.73 times its side, so 1.8 leads out of it from any
        // point inside.
        for (var way = 0f; way < _cell * CellsAcross * 1.8f; way += _cell * 0.5f)
        {
            var cell = CellAt(from + direction * way);
            if (cell < 0 || cell == last || _packed[cell] is not { } inside) continue;
            last = cell;
            for (var i = 0; i < inside.Length; i++)
            {
                var hits = Vector256.LessThan(inside[i].Hit(ray), Vector256.Create(float.MaxValue)).ExtractMostSignificantBits();
                if (hits == 0) continue;
                // Group 2 with its lowest set bit at 3 means entry 2 * 8 + 3 = 19 of the cell. The
                // limit keeps the index within the list when the last group isn't full.
                blocking = _cells[cell][Math.Min(i * Vector256<float>.Count + BitOperations.TrailingZeroCount(hits), _cells[cell].Count - 1)];
                return true;
            }
        }
        return false;
    }

    /// <summary>
    /// Gives the distance along the ray, or float.MaxValue for a miss, a parallel triangle or one
    /// behind the start. Both faces count, as the sign of the determinant is divided out.
    /// </summary>
    private float Hit(int triangle, Vector3 from, Vector3 direction)
    {
        var (a, ab, ac) = _triangles[triangle];
        var p = Vector3.Cross(direction, ac);
        var determinant = Vector3.Dot(ab, p);
        if (MathF.Abs(determinant) < 1e-12f) return float.MaxValue;
        var t = from - a;
        var u = Vector3.Dot(t, p) / determinant;
        if (u is < 0 or > 1) return float.MaxValue;
        var q = Vector3.Cross(t, ab);
        var v = Vector3.Dot(direction, q) / determinant;
        if (v < 0 || u + v > 1) return float.MaxValue;
        var way = Vector3.Dot(ac, q) / determinant;
        return way > 0 ? way : float.MaxValue;
    }

    /// <summary>
    /// Enters the triangle into each cell that its bounding box touches, so it may stand in
    /// several.
    /// </summary>
    private void Enter(int triangle)
    {
        var (a, ab, ac) = _triangles[triangle];
        var min = (Vector3.Min(a, Vector3.Min(a + ab, a + ac)) - _min) / _cell;
        var max = (Vector3.Max(a, Vector3.Max(a + ab, a + ac)) - _min) / _cell;
        for (var x = (int)min.X; x <= (int)max.X; x++)
            for (var y = (int)min.Y; y <= (int)max.Y; y++)
                for (var z = (int)min.Z; z <= (int)max.Z; z++)
                    if (Math.Max(x, Math.Max(y, z)) < CellsAcross) (_cells[(x * CellsAcross + y) * CellsAcross + z] ??= []).Add(triangle);
    }

    private int CellAt(Vector3 point)
    {
        var at = (point - _min) / _cell;
        // Must come before the casts, which would round -0.5 to 0 and so into the grid. Cell (1,
        // 2, 3) has the index (1 * 24 + 2) * 24 + 3 = 627.
        if (at.X < 0 || at.Y < 0 || at.Z < 0) return -1;
        var (x, y, z) = ((int)at.X, (int)at.Y, (int)at.Z);
        return Math.Max(x, Math.Max(y, z)) < CellsAcross ? (x * CellsAcross + y) * CellsAcross + z : -1;
    }

    private static Vector3[] SpreadDirections()
    {
        var directions = new Vector3[Rays * 2];
        for (var i = 0; i < directions.Length; i++)
        {
            // Equal steps in height cut a sphere into bands of equal area, so no region gets more
            // rays than another. The radius r makes each direction one unit long.
            var y = 1 - (i + 0.5f) * 2 / directions.Length;
            var (sin, cos) = MathF.SinCos(i * 2.39996323f);
            var r = MathF.Sqrt(1 - y * y);
            directions[i] = new Vector3(cos * r, y, sin * r);
        }
        return directions;
    }

    /// <summary>The direction in which a point was last seen, and the triangle that last stood in the way of each.</summary>
    public sealed class View
    {
        public int Open { get; set; }

        /// <summary>
        /// Indexes into the triangles of one Occlusion, so a View must not be shared with another.
        /// </summary>
        public int[] Blocking { get; } = new int[s_directions.Length];
    }
}
