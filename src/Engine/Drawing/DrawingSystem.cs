namespace Engine;

/// <summary>Draws the frame: cameras by depth, overlays, immediate shapes.</summary>
public sealed class DrawingSystem
{
    private readonly List<Camera> _cameras = [];
    private readonly List<Renderer> _renderers = [];
    private readonly List<ICanvasLayer> _canvases = [];

    public DrawingSystem()
    {
        ShaderGlobals.Reset();
        Screen.Reset();
    }

    internal IReadOnlyList<Camera> Cameras => _cameras;

    internal List<Light> Lights { get; } = [];

    /// <summary>Has the canvas drawn from now on.</summary>
    public void Add(ICanvasLayer canvas) => _canvases.Add(canvas);

    public void Remove(ICanvasLayer canvas) => _canvases.Remove(canvas);

    internal void Add(Camera camera) => _cameras.Add(camera);

    internal void Remove(Camera camera) => _cameras.Remove(camera);

    internal void Add(Renderer renderer) => _renderers.Add(renderer);

    internal void Remove(Renderer renderer) => _renderers.Remove(renderer);

    internal void Draw() { }

    internal void Present() => Host.Current.Settings.Window.Present();
}
