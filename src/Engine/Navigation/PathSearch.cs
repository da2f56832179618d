using System.Numerics;

namespace Engine;

/// <summary>The shortest way over a grid's cells; its memory is kept from search to search.</summary>
internal sealed class PathSearch
{
    private static readonly (int X, int Z, float Cost)[] s_steps =
        [(1, 0, 1), (-1, 0, 1), (0, 1, 1), (0, -1, 1), (1, 1, 1.4142f), (1, -1, 1.4142f), (-1, 1, 1.4142f), (-1, -1, 1.4142f)];

    private readonly PriorityQueue<int, float> _open = new();
    private readonly List<Vector3> _centers = [];
    private NavigationGrid _grid = null!;
    private int[] _cameFrom = [];
    private float[] _costs = [];
    private int[] _seen = [];
    private int _run;

    /// <summary>True when the goal was reached; otherwise the way leads to the cell nearest to it.</summary>
    public bool Run(NavigationGrid grid, (int X, int Z) from, (int X, int Z) goal)
    {
        Prepare(grid);
        var start = from.Z * grid.Width + from.X;
        var nearest = start;
        var nearestDistance = float.PositiveInfinity;
        _costs[start] = 0;
        _cameFrom[start] = -1;
        _seen[start] = _run;
        _open.Enqueue(start, 0);
        while (_open.TryDequeue(out var cell, out var estimate))
        {
            var (z, x) = Math.DivRem(cell, grid.Width);
            var distance = Distance(x, z, goal);
            // An older entry of a cell to which a shorter way was found since.
            if (estimate > _costs[cell] + distance + 0.001f) continue;
            if (distance < nearestDistance)
            {
                nearest = cell;
                nearestDistance = distance;
            }
            if (distance == 0) break;
            Expand(cell, x, z, goal);
        }
        Trace(nearest);
        return nearestDistance == 0;
    }

    /// <summary>Adds the places where the way turns, and its end, after the start that is already there.</summary>
    public void AddCorners(Vector3 from, Vector3? goal, List<Vector3> corners)
    {
        if (goal is { } end) _centers.Add(end);
        var at = from;
        for (var i = 0; i < _centers.Count;)
        {
            // The cells lie along the way, so the last one in sight is the next corner.
            var next = i;
            while (next + 1 < _centers.Count && Navigation.IsFree(at, _centers[next + 1])) next++;
            at = _centers[next];
            corners.Add(at);
            i = next + 1;
        }
    }

    private void Prepare(NavigationGrid grid)
    {
        _grid = grid;
        _open.Clear();
        _run++;
        if (_seen.Length >= grid.CellCount) return;
        _cameFrom = new int[grid.CellCount];
        _costs = new float[grid.CellCount];
        _seen = new int[grid.CellCount];
    }

    private void Expand(int cell, int x, int z, (int X, int Z) goal)
    {
        var height = _grid.HeightOf(cell);
        foreach (var (dx, dz, cost) in s_steps)
        {
            if (!Navigation.CanStep(height, _grid[x + dx, z + dz])) continue;
            // No cutting of corners: both cells beside a slanting step must be free.
            if (dx != 0 && dz != 0 && (!Navigation.CanStep(height, _grid[x + dx, z]) || !Navigation.CanStep(height, _grid[x, z + dz]))) continue;
            var next = cell + dz * _grid.Width + dx;
            var total = _costs[cell] + cost;
            if (_seen[next] == _run && total >= _costs[next]) continue;
            _seen[next] = _run;
            _costs[next] = total;
            _cameFrom[next] = cell;
            _open.Enqueue(next, total + Distance(x + dx, z + dz, goal));
        }
    }

    private void Trace(int end)
    {
        _centers.Clear();
        for (var cell = end; cell >= 0; cell = _cameFrom[cell])
        {
            var (z, x) = Math.DivRem(cell, _grid.Width);
            _centers.Add(_grid.CenterOf(x, z));
        }
        _centers.Reverse();
    }

    private static float Distance(int x, int z, (int X, int Z) goal)
    {
        var dx = MathF.Abs(x - goal.X);
        var dz = MathF.Abs(z - goal.Z);
        return MathF.Max(dx, dz) + 0.4142f * MathF.Min(dx, dz);
    }
}
