/*
 * Builds simple meshes with MeshBuilder. Most shapes are stacks of rings given as pairs of height
 * and radius, from the lowest up, while Ground is a grid of cells with two triangles each. Shapes
 * of several parts chain one Loft per part into the same builder.
 */
using System.Numerics;
using Engine;
using Maths;

namespace Gallery;

/// <summary>Low-poly things to light, cover and colour.</summary>
internal static class Props
{
    private static readonly Color s_stone = new(0.62f, 0.6f, 0.58f), s_wood = new(0.45f, 0.31f, 0.22f), s_leaf = new(0.36f, 0.55f, 0.33f);

    /// <summary>A box that stands on its origin.</summary>
    public static Mesh Box(float width, float height, Color color) =>
        new MeshBuilder().Loft(Vector3.Zero, 4, color, (0, width * MathF.Sqrt(0.5f)), (height, width * MathF.Sqrt(0.5f))).Build("Box");

    public static Mesh Ball(float radius, Color color, int sides = 14)
    {
        // Half as many bands as sides keeps the facets about as tall as they are wide: 14 sides
        // give 8 rings and 7 bands. The end rings shrink to the poles, and the ball is centred on
        // its origin rather than standing on it.
        var rings = new (float, float)[sides / 2 + 1];
        for (var i = 0; i < rings.Length; i++)
        {
            var (sin, cos) = MathF.SinCos(MathF.PI * i / (rings.Length - 1));
            rings[i] = (-cos * radius, sin * radius);
        }
        return new MeshBuilder().Loft(Vector3.Zero, sides, color, rings).Build("Ball");
    }

    /// <summary>
    /// The parts overlap in height so that no gap shows: the trunk ends at 1.1 while the leaves
    /// start at 0.8, and the upper cone starts at 1.7, below the lower one's end at 2.0.
    /// </summary>
    public static Mesh Tree() => new MeshBuilder()
        .Loft(Vector3.Zero, 6, s_wood, (0, 0.22f), (1.1f, 0.14f))
        .Loft(Vector3.Zero, 7, s_leaf, (0.8f, 1.1f), (2.0f, 0.35f))
        .Loft(Vector3.Zero, 7, s_leaf * new Color(1.12f, 1.12f, 1.05f), (1.7f, 0.85f), (3.2f, 0.02f))
        .Build("Tree");

    public static Mesh Lantern() => new MeshBuilder()
        .Loft(Vector3.Zero, 6, s_wood, (0, 0.16f), (0.1f, 0.07f), (1.7f, 0.06f))
        .Loft(Vector3.Zero, 6, s_stone, (2.15f, 0.28f), (2.4f, 0.02f))
        .Build("Lantern");

    public static Mesh Pillar() => new MeshBuilder()
        .Loft(Vector3.Zero, 8, s_stone, (0, 0.6f), (0.25f, 0.6f), (0.35f, 0.42f), (2.5f, 0.38f), (2.6f, 0.55f), (2.85f, 0.55f))
        .Build("Pillar");

    /// <summary>Gentle hills of one colour with light and dark patches.</summary>
    public static Mesh Ground(float size, int cells, Color color, float hills = 0)
    {
        var builder = new MeshBuilder();
        var step = size / cells;
        Vector3 Corner(int x, int z)
        {
            // Half the size is taken off to centre the ground on the origin.
            var place = new Vector2(x, z) * step - new Vector2(size / 2);
            // The middle stays flat up to 7 units from the origin, where props stand; from there
            // the waves grow and reach full height at 17.
            var height = MathF.Sin(place.X * 0.31f) * MathF.Cos(place.Y * 0.27f) * Math.Clamp(place.Length() - 7, 0, 10) * 0.1f;
            return new Vector3(place.X, height * hills, place.Y);
        }

        for (var z = 0; z < cells; z++)
        {
            for (var x = 0; x < cells; x++)
            {
                // The fraction of a large sine serves as a random number that depends on the cell
                // alone, so the ground looks the same in each run. Shades lie between 0.95 and 1.
                var random = MathF.Sin(x * 12.9898f + z * 78.233f) * 437.5453f;
                var shade = 0.95f + 0.05f * (random - MathF.Floor(random));
                var patch = color * new Color(shade, shade, shade);
                builder.Face(Corner(x, z), Corner(x, z + 1), Corner(x + 1, z + 1), patch);
                builder.Face(Corner(x, z), Corner(x + 1, z + 1), Corner(x + 1, z), patch * new Color(0.98f, 0.98f, 0.98f));
            }
        }
        return builder.Build("Ground");
    }
}
