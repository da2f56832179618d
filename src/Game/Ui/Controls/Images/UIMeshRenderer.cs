using System.Numerics;
using Engine.UI;

namespace Game;

/// <summary>Shows a mesh among the images of a screen, its middle at the object's own place.</summary>
[Waiting("For screens; none needs it yet.")]
public sealed partial class UIMeshRenderer : Graphic
{
    public Mesh? mesh;

    /// <summary>Canvas units to a unit of the mesh.</summary>
    public float scale = 1;

    /// <summary>Shows the present mesh and material.</summary>
    public void SetMesh()
    {
        if (mesh == null) Log.Warning("Mesh is null.");
        else if (Material == null) Log.Warning("Material is null.");
        Repaint();
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        SetMesh();
    }

    protected override void Paint(Shape shape)
    {
        if (mesh == null || Material == null) return;
        shape.Use(Texture.White);
        var middle = mesh.Bounds.Center;
        var tint = Color.ToBytes();
        for (var i = 0; i < mesh.Vertices.Length; i++)
            shape.Add(new DrawVertex((mesh.Vertices[i] - middle) * scale, i < mesh.Uvs.Length ? mesh.Uvs[i] : Vector2.Zero, tint));
        foreach (var triangles in mesh.Triangles)
            for (var i = 0; i + 2 < triangles.Length; i += 3) shape.AddTriangle(triangles[i], triangles[i + 1], triangles[i + 2]);
    }
}
