using System.Numerics;

namespace Engine;

/// <summary>The level square that carries the picture of a tile.</summary>
internal static class GroundSquare
{
    /// <summary>How many cells lie along each side: lanterns light their corners.</summary>
    private const int Cells = 4;

    /// <summary>How far its sides reach down, so that nobody looks below it where the next tile lies lower.</summary>
    private const float Thickness = 0.15f;

    /// <summary>The places of the four outermost corners, once around.</summary>
    private static readonly int[] s_corners = [0, Cells, (Cells + 1) * (Cells + 1) - 1, (Cells + 1) * Cells];

    public static Mesh Make(Mesh tile)
    {
        var height = HeightOf(tile);
        var places = Enumerable.Range(0, (Cells + 1) * (Cells + 1)).Select(i => new Vector2(i % (Cells + 1), i / (Cells + 1)) / Cells).ToArray();
        var below = Array.ConvertAll(s_corners, corner => places[corner]);
        return new Mesh
        {
            Name = "picture of " + tile.Name,
            Vertices = [.. places.Select(place => At(place, height)), .. below.Select(place => At(place, height - Thickness))],
            Uvs = [.. places, .. below],
            Triangles = [[.. Enumerable.Range(0, Cells * Cells).SelectMany(CellAt), .. Enumerable.Range(0, s_corners.Length).SelectMany(SideAt)]],
        };

        Vector3 At(Vector2 place, float height) => new((place.X - 0.5f) * tile.TileSize, height, (0.5f - place.Y) * tile.TileSize);
    }

    private static int[] CellAt(int cell)
    {
        var corner = cell / Cells * (Cells + 1) + cell % Cells;
        return [corner, corner + 1, corner + Cells + 2, corner, corner + Cells + 2, corner + Cells + 1];
    }

    private static int[] SideAt(int side)
    {
        const int Below = (Cells + 1) * (Cells + 1);
        var next = (side + 1) % s_corners.Length;
        return [s_corners[side], Below + side, s_corners[next], Below + side, Below + next, s_corners[next]];
    }

    /// <summary>How high most of what one sees from above lies.</summary>
    private static float HeightOf(Mesh tile)
    {
        var (sum, area) = (0f, 0f);
        foreach (var part in tile.Triangles)
        {
            for (var i = 0; i + 2 < part.Length; i += 3)
            {
                var (a, b, c) = (tile.Vertices[part[i]], tile.Vertices[part[i + 1]], tile.Vertices[part[i + 2]]);
                var seen = MathF.Max(Vector3.Cross(b - a, c - a).Y, 0);
                sum += (a.Y + b.Y + c.Y) / 3 * seen;
                area += seen;
            }
        }
        return area > 0 ? sum / area : 0;
    }
}
