using System.Diagnostics.CodeAnalysis;
using System.Drawing;
using System.Numerics;
using Engine.Backend;

namespace Engine;

/// <summary>Base of what draws a mesh: a material for each part, and shadows of what is opaque.</summary>
public abstract partial class SolidRenderer : Renderer
{
    private static readonly ulong s_open = Keywords.BitOf("OPEN_ON"), s_clear = Keywords.BitOf("CLEAR_ON");

    private protected abstract Mesh? Drawn { get; }

    /// <summary>The mesh that was drawn last, and in which form.</summary>
    private (Mesh? Mesh, Mesh? Form) _shown;

    internal override void Collect(DrawQueue queue, View view, float distance, LightPick lights)
    {
        if (!Prepare(out var mesh)) return;
        if (DrawQuality.Index == 0 && mesh.TileSize > 0 && Host.Current.Drawing.Ground.Find(this, mesh, view, lights) is { } picture)
        {
            _shown = (mesh, picture.Square);
            var bounds = Bounds;
            var shaded = ReceivesShadows && view.Shade?.MayFallOn(bounds) != false;
            Add(queue, picture.Square, 0, picture.MaterialFor(view, bounds.Center, shaded), distance, lights, shaded).Keywords = KeywordsIn(view, shaded);
            if (mesh.Standing.Live() is { } standing) AddParts(queue, FormFor(view, standing), distance, lights, ReceivesShadows, KeywordsIn(view, ReceivesShadows));
            return;
        }
        _shown = (mesh, FormFor(view, mesh));
        var mayBeShaded = ReceivesShadows && view.Shade?.Reaches(Bounds) != false;
        AddParts(queue, _shown.Form!, distance, lights, mayBeShaded, KeywordsIn(view, mayBeShaded));
    }

    internal override void CollectAgain(DrawQueue queue, Material material, LightPick lights, Rectangle? clip, int part = -1)
    {
        if (!Prepare(out var mesh)) return;
        // Another form than the one that is seen would lie partly behind it.
        if (ReferenceEquals(_shown.Mesh, mesh)) mesh = _shown.Form.Live() ?? mesh;
        for (var i = Math.Max(part, 0); i < (part < 0 ? mesh.Triangles.Length : part + 1); i++) Add(queue, mesh, i, material, 0, lights, ReceivesShadows).Clip = clip;
    }

    internal override void CollectShadow(DrawQueue queue, View view, Material depth)
    {
        if (!Prepare(out var mesh)) return;
        mesh = FormFor(view, mesh);
        for (var part = 0; part < mesh.Triangles.Length; part++)
            if (MaterialOf(part).Queue < DrawQueue.FirstTransparent) Add(queue, mesh, part, depth, 0);
    }

    /// <summary>Of the forms that the view cannot tell apart the simplest one.</summary>
    private protected virtual Mesh FormFor(View view, Mesh mesh)
    {
        if (mesh.Coarser == null) return mesh;
        var world = Transform.WorldMatrix;
        var scale = new Vector3(world.M11, world.M12, world.M13).Length();
        return mesh.SimplestWithin(view.PixelSizeAt(Bounds) * DrawQuality.SurfaceCoarseness * PlainnessIn(view) / MathF.Max(scale, 0.001f));
    }

    /// <summary>So many times simpler than the quality asks for it may be.</summary>
    private protected virtual float PlainnessIn(View view) => 1;

    /// <summary>False when there is nothing to draw.</summary>
    private protected virtual bool Prepare([NotNullWhen(true)] out Mesh? mesh)
    {
        mesh = Drawn.Live();
        return mesh != null;
    }

    /// <summary>What need not be worked out where it stands. Drawing in software would do so for each pixel.</summary>
    private protected virtual ulong KeywordsIn(View view, bool shaded)
    {
        if (DrawQuality.Index > 0) return 0;
        var bounds = Bounds;
        var isNear = Vector3.Distance(bounds.Center, view.Eye) + bounds.Extents.Length() < view.ClearAir;
        return (shaded ? 0 : s_open) | (isNear ? s_clear : 0);
    }

    private void AddParts(DrawQueue queue, Mesh mesh, float distance, LightPick lights, bool shaded, ulong keywords)
    {
        for (var part = 0; part < mesh.Triangles.Length; part++) Add(queue, mesh, part, MaterialOf(part), distance, lights, shaded).Keywords = keywords;
    }

    private ref DrawItem Add(DrawQueue queue, Mesh mesh, int part, Material material, float distance, LightPick lights, bool shaded)
    {
        ref var item = ref Add(queue, mesh, part, material, distance);
        item.Lights = lights;
        item.ReceivesShadows = shaded;
        return ref item;
    }

    private protected virtual ref DrawItem Add(DrawQueue queue, Mesh mesh, int part, Material material, float distance)
    {
        ref var item = ref queue.Add(material, distance, Order);
        item.Mesh = mesh;
        item.Part = part;
        item.World = Transform.WorldMatrix;
        return ref item;
    }
}
