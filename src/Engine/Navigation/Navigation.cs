using System.Numerics;

namespace Engine;

/// <summary>Finds ways over the active scene's ground.</summary>
public static class Navigation
{
    /// <summary>Higher edges between two cells cannot be walked over.</summary>
    private const float StepHeight = 0.5f;

    /// <summary>A start or goal this near to walkable ground counts as standing on it.</summary>
    private const float Tolerance = 2;

    private static readonly PathSearch s_search = new();

    /// <summary>Fills the path from its start to the goal, or to the reachable place nearest to it.</summary>
    public static bool FindPath(Vector3 from, Vector3 to, NavigationPath path)
    {
        path.Corners.Clear();
        path.Status = PathStatus.Invalid;
        if (Scenes.Active.Navigation is not { } grid || !Nearest(from, Tolerance, out var start)) return false;
        var goalIsNear = Nearest(to, Tolerance, out var goal);
        var reached = s_search.Run(grid, grid.CellAt(start), grid.CellAt(goalIsNear ? goal : to));
        path.Status = reached && goalIsNear ? PathStatus.Complete : PathStatus.Partial;
        path.Corners.Add(from);
        s_search.AddCorners(from, path.Status == PathStatus.Complete ? to : null, path.Corners);
        return true;
    }

    /// <summary>True when a straight walk meets nothing; also when the scene has no navigation data to say otherwise.</summary>
    public static bool IsFree(Vector3 from, Vector3 to)
    {
        if (Scenes.Active.Navigation is not { } grid) return true;
        var (x, z) = grid.CellAt(from);
        var end = grid.CellAt(to);
        if (!grid.IsWalkable(x, z) || !grid.IsWalkable(end.X, end.Z)) return false;

        var way = to - from;
        var stepX = MathF.Sign(way.X);
        var stepZ = MathF.Sign(way.Z);
        var perX = stepX == 0 ? float.PositiveInfinity : grid.CellSize / MathF.Abs(way.X);
        var perZ = stepZ == 0 ? float.PositiveInfinity : grid.CellSize / MathF.Abs(way.Z);
        // Along an axis the other one never comes; a start on the very edge of a cell must not turn that into 0 times infinity.
        var nextX = stepX == 0 ? perX : perX * Remaining((from.X - grid.Origin.X) / grid.CellSize - x, stepX);
        var nextZ = stepZ == 0 ? perZ : perZ * Remaining((from.Z - grid.Origin.Y) / grid.CellSize - z, stepZ);
        while ((x, z) != end)
        {
            var height = grid[x, z];
            if (MathF.Min(nextX, nextZ) > 1) return true;
            if (nextX < nextZ)
            {
                x += stepX;
                nextX += perX;
            }
            else
            {
                z += stepZ;
                nextZ += perZ;
            }
            if (!CanStep(height, grid[x, z])) return false;
        }
        return true;
    }

    /// <summary>The nearest place to stand within a distance.</summary>
    public static bool Nearest(Vector3 point, float distance, out Vector3 found)
    {
        found = point;
        if (Scenes.Active.Navigation is not { } grid) return false;
        var (x, z) = grid.CellAt(point);
        if (grid.IsWalkable(x, z) && MathF.Abs(grid[x, z] - point.Y) <= MathF.Max(distance, StepHeight))
        {
            found.Y = grid[x, z];
            return true;
        }
        var reach = (int)MathF.Ceiling(distance / grid.CellSize);
        var best = distance * distance;
        var any = false;
        for (var dz = -reach; dz <= reach; dz++)
            for (var dx = -reach; dx <= reach; dx++)
            {
                if (!grid.IsWalkable(x + dx, z + dz)) continue;
                var center = grid.CenterOf(x + dx, z + dz);
                if (Vector3.DistanceSquared(center, point) is var away && away > best) continue;
                best = away;
                found = center;
                any = true;
            }
        return any;
    }

    /// <summary>False to or from a cell where nobody can stand, too.</summary>
    internal static bool CanStep(float from, float to) => MathF.Abs(from - to) <= StepHeight;

    private static float Remaining(float inCell, int step) => step > 0 ? 1 - inCell : inCell;
}
