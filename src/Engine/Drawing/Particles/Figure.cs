using System.Numerics;
using Maths;

namespace Engine;

/// <summary>Where one figure of light stands, and the corners that it adds to a list.</summary>
internal readonly struct Figure(DrawList list, Vector3 middle, Vector3 right, Vector3 up, Color edge, Color core)
{
    /// <summary>The middle of a texture: the material adds nothing to a figure's own shape.</summary>
    private static readonly Vector2 s_middle = new(0.5f);

    private readonly uint _edge = edge.ToBytes();
    private readonly uint _core = (core * new Color(1, 1, 1, edge.A)).ToBytes();

    public int Next => list.Vertices.Count;

    public void AddEdge(float x, float y, float opacity) => Add(x, y, _edge, opacity);

    public void AddCore(float x, float y, float opacity = 1) => Add(x, y, _core, opacity);

    public void AddTriangle(int a, int b, int c)
    {
        list.Indices.Add(a);
        list.Indices.Add(b);
        list.Indices.Add(c);
    }

    /// <summary>Joins the last row of corners to the one before it.</summary>
    public void JoinRows(int corners)
    {
        var last = Next - corners;
        for (var i = 0; i < corners - 1; i++)
        {
            AddTriangle(last + i - corners, last + i, last + i + 1);
            AddTriangle(last + i - corners, last + i + 1, last + i + 1 - corners);
        }
    }

    private void Add(float x, float y, uint color, float opacity) => list.Vertices.Add(new DrawVertex(
        middle + right * x + up * y, s_middle, color & 0xFFFFFF | (uint)((color >> 24) * Math.Clamp(opacity, 0, 1)) << 24));
}
