using System.Drawing;
using System.Numerics;

namespace Engine.Backend;

/// <summary>One thing for the drawing device to draw: a part of a mesh, perhaps posed, or a command of a list.</summary>
public struct DrawItem
{
    public Mesh? Mesh;

    /// <summary>Whose posed vertices take the place of the mesh's own.</summary>
    public SkinnedMeshRenderer? Body;

    public DrawList? List;

    /// <summary>Which triangles of the mesh, or which command of the list.</summary>
    public int Part;

    public Material Material;

    /// <summary>Goes before the material's own.</summary>
    public Texture? Texture;

    /// <summary>Limits drawing to pixels of the target, counted from its bottom left.</summary>
    public Rectangle? Clip;

    public Matrix4x4 World;
    public LightPick Lights;
    public bool ReceivesShadows;

    /// <summary>Keywords that hold for it beside those of its material, one bit for each.</summary>
    public ulong Keywords;
}
