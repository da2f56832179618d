/*
 * Keeps a mesh in driver buffers, with places and normals apart from the surface values, so that a
 * posed body can bring its own places and share the rest. Of loads the mesh when its version
 * differs, packing it through static arrays that all meshes share. Bind must come before Draw,
 * which draws one part.
 */
using System.Numerics;
using Raylib_cs;

namespace Engine.Backend.Raylib;

/// <summary>A mesh in the driver's memory.</summary>
internal sealed class RaylibMesh : DriverCopy
{
    private static PosedVertex[] s_places = [];
    private static SurfaceVertex[] s_surface = [];

    private readonly VertexBuffer _places = new();
    private readonly VertexBuffer _surface = new();
    private readonly TriangleIndices _indices = new();
    private readonly uint _array = Rlgl.LoadVertexArray();
    /// <summary>
    /// Where each part begins among all indices, with the total at the end: parts of 6 and 3
    /// indices give 0, 6, 9.
    /// </summary>
    private int[] _starts = [];
    private int _version = -1;

    public bool Indexed => _indices.Used;

    /// <summary>Grows when the buffers are replaced.</summary>
    public int Binding { get; private set; }

    /// <summary>The driver's copy of a mesh, brought up to date.</summary>
    public static RaylibMesh Of(Mesh mesh)
    {
        var own = (RaylibMesh)(mesh.Device ??= new RaylibMesh());
        if (own._version != mesh.Version) own.Load(mesh);
        return own;
    }

    public void Bind() => Rlgl.EnableVertexArray(_array);

    /// <summary>Ties a vertex array to other places and this mesh's surface.</summary>
    public void BindTo(uint array, uint places) => VertexLayout.BindMesh(array, places, _surface.Id, _indices.Id);

    public void Draw(int part)
    {
        // A part beyond the mesh's last draws nothing.
        if (part < _starts.Length - 1) _indices.Draw(_starts[part], _starts[part + 1] - _starts[part]);
    }

    protected override void Release()
    {
        _places.Free();
        _surface.Free();
        _indices.Free();
        Rlgl.UnloadVertexArray(_array);
    }

    private void Load(Mesh mesh)
    {
        _version = mesh.Version;
        if (_starts.Length != mesh.Triangles.Length + 1) _starts = new int[mesh.Triangles.Length + 1];
        // The first entry is never written and stays 0, so an array of the right length can be
        // filled again.
        for (var part = 0; part < mesh.Triangles.Length; part++) _starts[part + 1] = _starts[part] + mesh.Triangles[part].Length;

        _indices.Begin(mesh.Vertices.Length, _starts[^1]);
        foreach (var part in mesh.Triangles) _indices.Add(part);
        // One entry for each vertex with indices, else one for each corner of each triangle.
        var count = _indices.Used ? mesh.Vertices.Length : _starts[^1];
        // Both arrays grow together, so one length speaks for both.
        if (s_places.Length < count) (s_places, s_surface) = (new PosedVertex[count], new SurfaceVertex[count]);
        Pack(mesh);

        Rlgl.DisableVertexArray();
        var moved = _places.Write<PosedVertex>(s_places.AsSpan(0, count));
        moved |= _surface.Write<SurfaceVertex>(s_surface.AsSpan(0, count));
        moved |= _indices.Write();
        if (!moved) return;
        // RaylibBody compares this number to learn that its own vertex array still points to
        // replaced buffers.
        Binding++;
        BindTo(_array, _places.Id);
    }

    private void Pack(Mesh mesh)
    {
        var at = 0;
        if (_indices.Used)
        {
            for (; at < mesh.Vertices.Length; at++) Pack(mesh, at, at);
            return;
        }
        foreach (var part in mesh.Triangles)
            foreach (var vertex in part) Pack(mesh, vertex, at++);
    }

    private static void Pack(Mesh mesh, int vertex, int to)
    {
        // Normals, uvs and colors may be shorter than the vertices: missing ones become straight
        // up, zero and all bits set.
        s_places[to] = new PosedVertex(mesh.Vertices[vertex], vertex < mesh.Normals.Length ? mesh.Normals[vertex] : Vector3.UnitY);
        s_surface[to] = new SurfaceVertex(
            vertex < mesh.Uvs.Length ? mesh.Uvs[vertex] : Vector2.Zero,
            vertex < mesh.Colors.Length ? mesh.Colors[vertex] : uint.MaxValue);
    }
}
