/*
 * Keeps a draw list's vertices and indices in driver buffers under one vertex array. Of makes the
 * copy on first use and loads it again when the list's version differs; then Bind must come before
 * Draw.
 */
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Backend.Raylib;

/// <summary>A draw list in the driver's memory.</summary>
internal sealed class RaylibList : DriverCopy
{
    private static DrawVertex[] s_corners = [];

    private readonly VertexBuffer _vertices = new();
    private readonly TriangleIndices _indices = new();
    private readonly uint _array = Rlgl.LoadVertexArray();
    private int _version = -1;

    /// <summary>The driver's copy of a list, brought up to date.</summary>
    public static RaylibList Of(DrawList list)
    {
        var own = (RaylibList)(list.Device ??= new RaylibList());
        if (own._version != list.Version) own.Load(list);
        return own;
    }

    public void Bind() => Rlgl.EnableVertexArray(_array);

    public void Draw(in DrawCommand command) => _indices.Draw(command.FirstIndex, command.IndexCount);

    protected override void Release()
    {
        _vertices.Free();
        _indices.Free();
        Rlgl.UnloadVertexArray(_array);
    }

    private void Load(DrawList list)
    {
        _version = list.Version;
        var vertices = CollectionsMarshal.AsSpan(list.Vertices);
        var indices = CollectionsMarshal.AsSpan(list.Indices);
        _indices.Begin(vertices.Length, indices.Length);
        _indices.Add(indices);

        // Index buffers are bound into the current vertex array, so writing with another one
        // active could change that one's binding.
        Rlgl.DisableVertexArray();
        var moved = _vertices.Write<DrawVertex>(_indices.Used ? vertices : WriteOut(vertices, indices));
        moved |= _indices.Write();
        if (moved) VertexLayout.BindList(_array, _vertices.Id, _indices.Id);
    }

    /// <summary>
    /// Without indices each corner gets its own vertex: indices 0, 1, 2, 2, 1, 3 make six vertices
    /// from four. The result lies in the shared array and holds only until the next call.
    /// </summary>
    private static ReadOnlySpan<DrawVertex> WriteOut(ReadOnlySpan<DrawVertex> vertices, ReadOnlySpan<int> indices)
    {
        if (s_corners.Length < indices.Length) s_corners = new DrawVertex[indices.Length];
        for (var i = 0; i < indices.Length; i++) s_corners[i] = vertices[indices[i]];
        return s_corners.AsSpan(0, indices.Length);
    }
}
