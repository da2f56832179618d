using System.Numerics;
using Engine.Backend;
using Maths;

namespace Engine;

/// <summary>One camera's share of a frame: finds what it sees, then draws that.</summary>
internal sealed class CameraPass(Camera camera, LightSet lights)
{
    private readonly DrawQueue _queue = new();
    private readonly ShadowPass _shadows = new();

    public Camera Camera { get; } = camera;

    public LightSet Lights { get; } = lights;

    public View View { get; } = new();

    public void Gather(List<Renderer> renderers)
    {
        Aim();
        _queue.Clear();
        var frustum = new Frustum(View.ViewProjection);
        var shadowed = false;
        foreach (var renderer in renderers)
        {
            if (renderer.OnCanvas || (Camera.Layers >> renderer.Owner.Layer & 1) == 0) continue;
            var bounds = renderer.Bounds;
            if (!frustum.Sees(bounds) || IsTooFar(bounds, renderer.Owner.Layer)) continue;
            renderer.SeenInFrame = Clock.FrameNumber;
            Collect(renderer, _queue, bounds);
            shadowed |= renderer.CastsShadows;
        }
        _queue.Sort();

        View.Shadows = null;
        if (shadowed && Lights.ShadowCaster >= 0 && DrawQuality.Shadows != ShadowKind.None) _shadows.Gather(this, renderers);
    }

    /// <summary>Puts a renderer's parts into a queue as this camera sees them.</summary>
    public void Collect(Renderer renderer, DrawQueue queue, in Bounds bounds)
    {
        var distance = Vector3.Dot(bounds.Center - View.Eye, Camera.Transform.Forward);
        var lights = Lights.Pick(bounds, renderer.Owner.Layer, View.Eye);
        renderer.Collect(queue, View, distance, lights);
    }

    public void Draw(IGraphics graphics, CanvasPass canvases, RenderTexture? target)
    {
        if (View.Shadows != null) _shadows.Draw(graphics);
        View.Target = target;
        graphics.Begin(View);
        var transparent = _queue.FirstOf(Material.TransparentQueue);
        for (var i = 0; i < transparent; i++) graphics.Draw(_queue[i]);
        if (View.Clear == ClearKind.Sky) graphics.DrawSky(Sky.Drawn);
        for (var i = transparent; i < _queue.Count; i++) graphics.Draw(_queue[i]);
        canvases.Draw(graphics, Camera, View);
    }

    public void Free() => _shadows.Free();

    private void Aim()
    {
        View.Clear = Camera.Clear;
        View.Background = Camera.Background;
        View.Eye = Camera.Transform.Position;
        View.ViewProjection = Camera.ViewMatrix * Camera.ProjectionMatrix;
        View.Lights = Lights.Values;
        View.Right = Camera.Transform.Right;
        View.Up = Camera.Transform.Up;
    }

    private bool IsTooFar(in Bounds bounds, int layer)
    {
        var limit = Camera.LayerDistances[layer];
        return limit > 0 && bounds.DistanceSquared(View.Eye) > limit * limit;
    }
}
