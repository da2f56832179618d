using System.Numerics;

namespace Engine;

/// <summary>The faces of a mesh, solid from their front. Meant for ground and buildings: moving one sorts its faces anew.</summary>
public sealed partial class MeshCollider : Collider
{
    public Mesh? Mesh { get; set => Change(ref field, value); }

    internal TriangleTree Triangles { get; private set; } = TriangleTree.Empty;

    public override Vector3 ClosestPoint(Vector3 point)
    {
        Follow();
        return Triangles.ClosestPoint(point);
    }

    private protected override Box Measure(Vector3 scale)
    {
        Triangles = Mesh == null ? TriangleTree.Empty : new TriangleTree(Mesh, Transform.WorldMatrix);
        return Triangles.Bounds;
    }
}
