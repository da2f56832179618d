using System.Drawing;
using Engine.Backend;
using Maths;

namespace Engine;

/// <summary>Draws a mesh at the object's place.</summary>
public sealed partial class MeshRenderer : Renderer
{
    public Mesh? Mesh { get; set; }

    public override Bounds Bounds => Mesh ? Mesh.Bounds.Transform(Transform.WorldMatrix) : new Bounds(Transform.Position, default);

    internal override void Collect(DrawQueue queue, View view, float distance, LightPick lights)
    {
        if (!Mesh) return;
        for (var part = 0; part < Mesh.Triangles.Length; part++)
        {
            ref var item = ref queue.Add(MaterialOf(part), distance, Order);
            Fill(ref item, Mesh, part);
            item.Lights = lights;
            item.ReceivesShadows = ReceivesShadows;
        }
    }

    internal override void CollectAgain(DrawQueue queue, Material material, Rectangle? clip, int part = -1)
    {
        if (!Mesh) return;
        for (var i = Math.Max(part, 0); i < (part < 0 ? Mesh.Triangles.Length : part + 1); i++)
        {
            ref var item = ref queue.Add(material, 0, Order);
            Fill(ref item, Mesh, i);
            item.Clip = clip;
        }
    }

    internal override void CollectShadow(DrawQueue queue, Material depth)
    {
        if (!Mesh) return;
        for (var part = 0; part < Mesh.Triangles.Length; part++)
            if (MaterialOf(part).Queue < DrawQueue.FirstTransparent) Fill(ref queue.Add(depth, 0), Mesh, part);
    }

    private void Fill(ref DrawItem item, Mesh mesh, int part)
    {
        item.Mesh = mesh;
        item.Part = part;
        item.World = Transform.WorldMatrix;
    }
}
