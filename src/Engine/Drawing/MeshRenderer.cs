using Maths;

namespace Engine;

/// <summary>Draws a mesh at the object's place.</summary>
public sealed partial class MeshRenderer : SolidRenderer
{
    public Mesh? Mesh { get; set; }

    public override Bounds Bounds => Mesh ? Mesh.Bounds.Transform(Transform.WorldMatrix) : new Bounds(Transform.Position, default);

    private protected override Mesh? Drawn => Mesh;
}
