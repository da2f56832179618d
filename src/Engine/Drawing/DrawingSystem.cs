using Engine.Backend;

namespace Engine;

/// <summary>Draws the frame: cameras by depth, each with its canvases, then overlays and immediate shapes.</summary>
public sealed class DrawingSystem
{
    private readonly List<Camera> _cameras = [];
    private readonly List<Renderer> _renderers = [];
    private readonly LightSet _lights = new();
    private readonly CanvasPass _canvases;

    public DrawingSystem()
    {
        _canvases = new CanvasPass(_lights);
        ShaderGlobals.Reset();
        DrawQuality.Reset();
        Screen.Reset();
        Sky.Material = null;
    }

    internal IReadOnlyList<Camera> Cameras => _cameras;

    internal List<Light> Lights { get; } = [];

    /// <summary>The skinned renderers that the frame shows, each once.</summary>
    internal List<SkinnedMeshRenderer> Posing { get; } = [];

    private static IGraphics Graphics => Host.Current.Settings.Graphics;

    /// <summary>Has the canvas drawn from now on.</summary>
    public void Add(ICanvasLayer canvas) => _canvases.Add(canvas);

    public void Remove(ICanvasLayer canvas) => _canvases.Remove(canvas);

    internal void Add(Camera camera)
    {
        camera.Pass = new CameraPass(camera, _lights);
        _cameras.Add(camera);
    }

    internal void Remove(Camera camera)
    {
        _cameras.Remove(camera);
        camera.Pass?.Free();
        camera.Pass = null;
    }

    internal void Add(Renderer renderer) => _renderers.Add(renderer);

    internal void Remove(Renderer renderer)
    {
        _renderers.Remove(renderer);
        renderer.Show(false);
    }

    internal void Draw()
    {
        SortByDepth(_cameras);
        _lights.Read(Lights);
        Posing.Clear();
        foreach (var camera in _cameras)
            if (camera.Layers != 0) camera.Pass!.Gather(_renderers);
        Host.Current.Animation.Pose(Posing);

        var graphics = Graphics;
        _canvases.SortByOrder();
        foreach (var camera in _cameras)
            if (camera.Layers != 0) camera.Pass!.Draw(graphics, _canvases, camera.Target.Live());
        _canvases.DrawOverlays(graphics, null);
        foreach (var renderer in _renderers) renderer.Show(renderer.SeenInFrame == Clock.FrameNumber);
    }

    internal void Present() => Host.Current.Settings.Window.Present();

    /// <summary>Cameras of one depth keep the order in which they were enabled.</summary>
    private static void SortByDepth(List<Camera> cameras)
    {
        for (var i = 1; i < cameras.Count; i++)
        {
            var camera = cameras[i];
            var at = i;
            for (; at > 0 && cameras[at - 1].Depth > camera.Depth; at--) cameras[at] = cameras[at - 1];
            cameras[at] = camera;
        }
    }
}
