/*
 * Casts one ray down through the middle of each cell and stores the height it hits if HasRoom
 * finds no obstacle there; other cells keep the grid's NaN, which means unwalkable.
 */
using System.Numerics;
using Maths;

namespace Engine;

/// <summary>Finds with rays and spheres where a character can stand in the running scene.</summary>
public static class NavigationBaker
{
    /// <summary>Half the width of a character, kept free at walls.</summary>
    private const float Radius = 0.35f;
    /// <summary>
    /// With Radius the two spheres meet at 1.05 and span 0.35 to 1.75 above the ground; lower
    /// obstacles do not block.
    /// </summary>
    private static readonly float[] s_bodyHeights = [0.7f, 1.4f];

    public static NavigationGrid Bake(Bounds area, float cellSize, int groundMask, int obstacleMask)
    {
        var size = area.Size;
        // Rounded up to cover the far edge: 10.2 at cell size 0.5 gives 21 cells.
        var grid = new NavigationGrid(
            new Vector2(area.Min.X, area.Min.Z), cellSize, (int)MathF.Ceiling(size.X / cellSize), (int)MathF.Ceiling(size.Z / cellSize));
        for (var z = 0; z < grid.Depth; z++)
            for (var x = 0; x < grid.Width; x++)
            {
                var above = new Vector3(grid.Origin.X + (x + 0.5f) * cellSize, area.Max.Y, grid.Origin.Y + (z + 0.5f) * cellSize);
                if (Physics.Raycast(above, -Vector3.UnitY, size.Y, groundMask, out var hit) && HasRoom(hit.Point, obstacleMask)) grid[x, z] = hit.Point.Y;
            }
        return grid;
    }

    private static bool HasRoom(Vector3 ground, int obstacleMask)
    {
        // One slot is enough, since a single hit decides.
        var found = new Collider[1];
        foreach (var height in s_bodyHeights)
            if (Physics.OverlapSphere(ground + new Vector3(0, height, 0), Radius, obstacleMask, found) > 0) return false;
        return true;
    }
}
