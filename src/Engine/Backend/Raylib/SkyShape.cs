using System.Numerics;

namespace Engine.Backend.Raylib;

/// <summary>
/// What the sky is drawn on: a grid over the whole picture, and the sun's disc over it. Their corners are enough to colour, which saves
/// the work for each pixel.
/// </summary>
internal static class SkyShape
{
    private const int Columns = 16, Rows = 18, Edges = 32;

    /// <summary>The disc and its soft edge, one metre before the eye.</summary>
    private const float Disc = 0.029f, Edge = 0.037f;

    public static DrawList Make()
    {
        var shape = new DrawList();
        var cell = new Vector2(2f / Columns, 2f / Rows);
        for (var row = 0; row < Rows; row++)
            for (var column = 0; column < Columns; column++)
                shape.AddQuad(
                    new Vector3(column * cell.X - 1, row * cell.Y - 1, 0), new Vector3(cell.X, 0, 0), new Vector3(0, cell.Y, 0),
                    Vector2.Zero, Vector2.Zero, 0);
        AddSun(shape);
        shape.Commands.Add(new DrawCommand(0, shape.Indices.Count));
        return shape;
    }

    /// <summary>Corners of the disc have a depth of 1, and as their colour how much of the sun is seen there.</summary>
    private static void AddSun(DrawList shape)
    {
        var middle = shape.Vertices.Count;
        shape.Vertices.Add(new DrawVertex(Vector3.UnitZ, default, uint.MaxValue));
        for (var i = 0; i < Edges; i++)
        {
            var (y, x) = MathF.SinCos(i * MathF.Tau / Edges);
            shape.Vertices.Add(new DrawVertex(new Vector3(x * Disc, y * Disc, 1), default, uint.MaxValue));
            shape.Vertices.Add(new DrawVertex(new Vector3(x * Edge, y * Edge, 1), default, 0));
            var (inner, next) = (middle + 1 + i * 2, middle + 1 + (i + 1) % Edges * 2);
            shape.Indices.AddRange([middle, inner, next, inner, inner + 1, next, next, inner + 1, next + 1]);
        }
    }
}
