/*
 * Gathers triangles as loose corners with a colour for each corner, then hands them over as a
 * mesh. Loft is built on Face, and both return the builder, so calls chain until Build ends them.
 * Corners are not shared between triangles, which keeps faces flat and lets the index list simply
 * count up.
 */
using System.Numerics;
using Engine;
using Maths;

namespace Gallery;

/// <summary>Collects flat triangles and makes a mesh of them.</summary>
internal sealed class MeshBuilder
{
    private readonly List<Vector3> _vertices = [];
    private readonly List<uint> _colors = [];

    /// <summary>Adds a triangle, its corners clockwise seen from the front.</summary>
    public MeshBuilder Face(Vector3 a, Vector3 b, Vector3 c, Color color)
    {
        _vertices.AddRange([a, b, c]);
        var bytes = color.ToBytes();
        _colors.AddRange([bytes, bytes, bytes]);
        return this;
    }

    /// <summary>Joins rings of corners, from the lowest up, around an upright axis, and closes both ends.</summary>
    public MeshBuilder Loft(Vector3 at, int sides, Color color, params (float Height, float Radius)[] rings)
    {
        Vector3 Corner(int ring, int side)
        {
            // The half step sets four sides at 45, 135, 225 and 315 degrees, so a box lies along
            // the axes. A radius of width times the root of 0.5 then gives corners at half the
            // width.
            var (sin, cos) = MathF.SinCos((side + 0.5f) * 2 * MathF.PI / sides);
            return at + new Vector3(sin * rings[ring].Radius, rings[ring].Height, cos * rings[ring].Radius);
        }

        for (var side = 0; side < sides; side++)
        {
            Face(Corner(0, side), at + Vector3.UnitY * rings[0].Height, Corner(0, side + 1), color);
            for (var ring = 1; ring < rings.Length; ring++)
            {
                // Two triangles fill the four-cornered patch between neighbouring rings.
                Face(Corner(ring - 1, side), Corner(ring, side + 1), Corner(ring, side), color);
                Face(Corner(ring - 1, side), Corner(ring - 1, side + 1), Corner(ring, side + 1), color);
            }
            Face(Corner(rings.Length - 1, side), Corner(rings.Length - 1, side + 1), at + Vector3.UnitY * rings[^1].Height, color);
        }
        return this;
    }

    public Mesh Build(string name)
    {
        var mesh = new Mesh
        {
            Name = name,
            Colors = [.. _colors],
            Triangles = [[.. Enumerable.Range(0, _vertices.Count)]],
            Vertices = [.. _vertices],
        };
        mesh.RecalculateNormals();
        return mesh;
    }
}
