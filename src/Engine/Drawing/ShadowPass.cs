using System.Drawing;
using System.Numerics;
using System.Runtime.InteropServices;
using Engine.Backend;
using Maths;

namespace Engine;

/// <summary>
/// Draws the depth of what stands between the sun and the ground before a camera. What stands still is drawn only when something of it
/// changes; what moves is drawn over a copy.
/// </summary>
internal sealed class ShadowPass
{
    /// <summary>How far above and below the middle of the picture things cast and take shadows.</summary>
    private const float Height = 60, Depth = 40;

    /// <summary>How far something has to lie below another thing to be in its shadow.</summary>
    private const float Bias = 0.04f;

    /// <summary>The sun counts as standing no lower than this, or shadows would never end.</summary>
    private const float LeastRise = 0.2f;

    /// <summary>The map follows the camera in steps of so many texels, and need not be drawn anew between them.</summary>
    private const int Step = 96;

    /// <summary>How far simpler forms may lie beside the real ones, whatever the quality: more, and things would shade themselves.</summary>
    private const float Slack = 0.05f;

    private static readonly Material s_depth = new("Shadow");

    private readonly DrawQueue _still = new();
    private readonly DrawQueue _moving = new();
    private readonly View _stillView = new() { Clear = ClearKind.Color };
    private readonly View _movingView = new() { Clear = ClearKind.Nothing };
    private readonly List<Bounds> _casting = [];
    private readonly ShadeMap _shade = new();
    private ulong _mark, _drawnMark;
    private Matrix4x4 _drawnFrom;

    public void Gather(CameraPass pass, List<Renderer> renderers)
    {
        Aim(pass);
        _still.Clear();
        _moving.Clear();
        _casting.Clear();
        _mark = 0;
        var frustum = new Frustum(_stillView.ViewProjection);
        foreach (var renderer in renderers)
        {
            if (!renderer.CastsShadows || renderer.OnCanvas || (pass.Camera.Layers >> renderer.Owner.Layer & 1) == 0) continue;
            if (DrawQuality.HasRoundShadow(renderer.Owner.Layer) || !frustum.Sees(renderer.Bounds)) continue;
            var mark = MarkOf(renderer);
            var stands = mark != 0 && mark == renderer.ShadowMark;
            renderer.ShadowMark = mark;
            var before = _still.Count;
            renderer.CollectShadow(stands ? _still : _moving, _stillView, s_depth);
            _casting.Add(renderer.Bounds);
            // A sum, since the order in which things stand in the list means nothing.
            if (_still.Count > before) _mark += mark;
        }
        pass.View.Shadows = _moving.Count > 0 ? MapOf(_movingView) : _stillView.Target;
        pass.View.Shade = _shade;
        if (IsOutdated || _moving.Count > 0) FindShade();
    }

    public void Draw(IGraphics graphics)
    {
        if (IsOutdated)
        {
            (_drawnMark, _drawnFrom) = (_mark, _stillView.ViewProjection);
            Draw(graphics, _stillView, _still);
        }
        if (_moving.Count == 0) return;
        graphics.CopyDepth(_stillView.Target!, _movingView.Target!);
        Draw(graphics, _movingView, _moving);
    }

    /// <summary>Changes with the shadows; while something moves in them, in each frame.</summary>
    public ulong Mark => _moving.Count > 0 ? (ulong)Clock.FrameNumber : _mark;

    public void Free()
    {
        Free(_stillView);
        Free(_movingView);
    }

    /// <summary>What stands still has to be drawn anew.</summary>
    private bool IsOutdated => _mark != _drawnMark || _drawnFrom != _stillView.ViewProjection;

    private void FindShade()
    {
        _shade.Begin(_stillView.ViewProjection);
        foreach (var thing in _casting) _shade.Add(thing);
    }

    private static void Draw(IGraphics graphics, View view, DrawQueue queue)
    {
        graphics.Begin(view);
        // The outermost texels stay free: whatever lies beside the map finds them and has no shadow.
        var inside = new Rectangle(1, 1, view.Target!.Width - 2, view.Target.Height - 2);
        for (var i = 0; i < queue.Count; i++)
        {
            ref var item = ref queue[i];
            item.Clip = inside;
            graphics.Draw(item);
        }
    }

    private static void Free(View view)
    {
        EngineObject.DestroyNow(view.Target);
        view.Target = null;
    }

    /// <summary>A number that changes with the place, the shape and the pose of a thing; 0 when nobody can tell.</summary>
    private static ulong MarkOf(Renderer renderer) => renderer switch
    {
        MeshRenderer { Mesh: { Gone: false } mesh } => Mix(MarkOf(mesh), renderer.Transform) | 1,
        SkinnedMeshRenderer { Mesh: { Gone: false } mesh } body => MarkOf(mesh, body) | 1,
        _ => 0,
    };

    private static ulong MarkOf(Mesh mesh) => (ulong)mesh.Id << 32 | (uint)mesh.Version;

    /// <summary>A chest bends too, but hardly ever. Lamps sway all the time: in the low quality their shadows stay where they first fell.</summary>
    private static ulong MarkOf(Mesh mesh, SkinnedMeshRenderer body)
    {
        var mark = Mix(MarkOf(mesh), body.Transform);
        if (DrawQuality.Index == 0) return mark;
        foreach (var bone in body.Bones)
            if (bone.Live() is { } living) mark = Mix(mark, living);
        foreach (var weight in body.BlendShapeWeights) mark = Mix(mark, BitConverter.SingleToUInt32Bits(weight));
        return mark;
    }

    private static ulong Mix(ulong mark, Transform place)
    {
        var world = place.WorldMatrix;
        foreach (var part in MemoryMarshal.Cast<Matrix4x4, ulong>(new ReadOnlySpan<Matrix4x4>(in world))) mark = Mix(mark, part);
        return mark;
    }

    private static ulong Mix(ulong mark, ulong part) => (mark ^ part) * 0x9E3779B97F4A7C15 ^ mark >> 29;

    private RenderTexture MapOf(View view)
    {
        if (view.Target != null && view.Target.Width == DrawQuality.ShadowResolution) return view.Target;
        Free(view);
        // Whatever was drawn is gone with the old map.
        _drawnFrom = default;
        return view.Target = new RenderTexture(DrawQuality.ShadowResolution, DrawQuality.ShadowResolution, RenderTextureKind.Depth) { Name = "Shadows" };
    }

    /// <summary>
    /// Lays the map over the ground before the camera, so that shadows are equally sharp however low the sun stands. What stands above
    /// the ground is pushed along the light until its shadow lies below it.
    /// </summary>
    private void Aim(CameraPass pass)
    {
        var map = MapOf(_stillView);
        var camera = pass.Camera;
        var reach = MathF.Min(DrawQuality.ShadowDistance, camera.Far);
        var radius = reach * 0.62f;
        var towardsSun = pass.Lights.Values[pass.Lights.ShadowCaster].Place;
        var push = towardsSun / MathF.Max(towardsSun.Y, LeastRise);
        var step = 2 * radius / map.Width * Step;
        var middle = camera.Transform.Position + camera.Transform.Forward * (reach * 0.5f);
        var (x, z) = (Snap(middle.X - middle.Y * push.X), Snap(middle.Z - middle.Y * push.Z));
        var bottom = Snap(middle.Y) - Depth;

        _stillView.PixelSize = Slack / DrawQuality.SurfaceCoarseness;
        _stillView.ViewProjection = _movingView.ViewProjection = new Matrix4x4(
            1 / radius, 0, 0, 0,
            -push.X / radius, -push.Z / radius, -2 / (Height + Depth), 0,
            0, 1 / radius, 0, 0,
            -x / radius, -z / radius, 1 + 2 * bottom / (Height + Depth), 1);
        pass.View.ShadowMatrix = _stillView.ViewProjection
            * Matrix4x4.CreateScale(0.5f, -0.5f, 0.5f) * Matrix4x4.CreateTranslation(0.5f, 0.5f, 0.5f - Bias / (Height + Depth));

        float Snap(float value) => MathF.Round(value / step) * step;
    }
}
