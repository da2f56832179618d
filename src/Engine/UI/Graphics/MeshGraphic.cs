using System.Numerics;

namespace Engine.UI;

/// <summary>Draws a mesh among the graphics, its origin at the pivot.</summary>
public sealed partial class MeshGraphic : Graphic
{
    private Mesh? _mesh;
    private Texture? _texture;
    private float _scale = 1;

    public Mesh? Mesh
    {
        get => _mesh.Live();
        set => Repaint(ref _mesh, value);
    }

    public Texture? Texture
    {
        get => _texture.Live();
        set => Repaint(ref _texture, value);
    }

    /// <summary>Canvas units to a unit of the mesh.</summary>
    public float Scale
    {
        get => _scale;
        set => Repaint(ref _scale, value);
    }

    /// <summary>Draws nothing until a mesh is set again.</summary>
    public void Clear() => Mesh = null;

    protected override void Paint(Shape shape)
    {
        if (Mesh is not { } mesh) return;
        shape.Use(Texture ?? Engine.Texture.White);
        var tint = Color.ToBytes();
        for (var i = 0; i < mesh.Vertices.Length; i++)
        {
            var uv = i < mesh.Uvs.Length ? mesh.Uvs[i] : Vector2.Zero;
            shape.Add(new DrawVertex(mesh.Vertices[i] * _scale, uv, i < mesh.Colors.Length ? mesh.Colors[i] : tint));
        }
        foreach (var triangles in mesh.Triangles)
            for (var i = 0; i + 2 < triangles.Length; i += 3) shape.AddTriangle(triangles[i], triangles[i + 1], triangles[i + 2]);
    }
}
