using System.Numerics;
using Engine.Backend;
using Maths;

namespace Engine;

/// <summary>Draws the depth of what stands between the sun and the ground before a camera.</summary>
internal sealed class ShadowPass
{
    /// <summary>How far towards the sun things still cast shadows into the picture.</summary>
    private const float Height = 60;

    private static readonly Material s_depth = new("Shadow");

    private readonly DrawQueue _queue = new();
    private readonly View _view = new() { Clear = ClearKind.Color };
    private RenderTexture? _map;

    public void Gather(CameraPass pass, List<Renderer> renderers)
    {
        Aim(pass);
        _queue.Clear();
        var frustum = new Frustum(_view.ViewProjection);
        foreach (var renderer in renderers)
        {
            if (!renderer.CastsShadows || renderer.OnCanvas || (pass.Camera.Layers >> renderer.Owner.Layer & 1) == 0) continue;
            if (frustum.Sees(renderer.Bounds)) renderer.CollectShadow(_queue, s_depth);
        }
    }

    public void Draw(IGraphics graphics)
    {
        graphics.Begin(_view);
        for (var i = 0; i < _queue.Count; i++) graphics.Draw(_queue[i]);
    }

    public void Free()
    {
        EngineObject.DestroyNow(_map);
        _map = null;
    }

    private void Aim(CameraPass pass)
    {
        if (_map == null || _map.Width != DrawQuality.ShadowResolution)
        {
            Free();
            _map = new RenderTexture(DrawQuality.ShadowResolution, DrawQuality.ShadowResolution, RenderTextureKind.Depth) { Name = "Shadows" };
        }

        // A ball around what is seen, moved in whole texels, or edges would crawl with the camera.
        var camera = pass.Camera;
        var reach = MathF.Min(DrawQuality.ShadowDistance, camera.Far);
        var radius = reach * 0.62f;
        var towardsSun = pass.Lights.Values[pass.Lights.ShadowCaster].Place;
        var turn = Matrix4x4.CreateFromQuaternion(Quaternion.Conjugate(Rotation.Look(-towardsSun)));
        var center = Vector3.Transform(camera.Transform.Position + camera.Transform.Forward * (reach * 0.5f), turn);
        var texel = 2 * radius / _map.Width;
        center.X = MathF.Round(center.X / texel) * texel;
        center.Y = MathF.Round(center.Y / texel) * texel;

        var depth = Height + 2 * radius;
        var near = center.Z - radius - Height;
        turn.Translation = new Vector3(-center.X, -center.Y, -near);
        var flatten = new Matrix4x4 { M11 = 1 / radius, M22 = 1 / radius, M33 = 2 / depth, M43 = -1, M44 = 1 };
        _view.Target = _map;
        _view.ViewProjection = turn * flatten;
        pass.View.Shadows = _map;
        pass.View.ShadowMatrix = _view.ViewProjection
            * Matrix4x4.CreateScale(0.5f, -0.5f, 0.5f) * Matrix4x4.CreateTranslation(0.5f, 0.5f, 0.5f);
    }
}
