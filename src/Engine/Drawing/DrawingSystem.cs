using Engine.Backend;

namespace Engine;

/// <summary>Draws the frame: cameras by depth, each with its canvases, then overlays and immediate shapes.</summary>
public sealed class DrawingSystem
{
    /// <summary>So many triangles of bodies are no crowd yet.</summary>
    private const int FewBodies = 20000;

    private const float MostCrowding = 8;

    /// <summary>Pages are often opened again soon after they closed.</summary>
    private const int KeptFrames = 600;

    private readonly List<Camera> _cameras = [];

    /// <summary>Those of which something is left when all have drawn.</summary>
    private readonly List<Camera> _seen = [];
    private readonly List<CameraPass> _passes = [];
    private readonly LightSet _lights = new();
    private readonly CanvasPass _canvases;
    private int _bodyTriangles;

    public DrawingSystem()
    {
        _canvases = new CanvasPass(_lights);
        ShaderGlobals.Reset();
        DrawQuality.Reset();
        Screen.Reset();
        Sky.Material = null;
        _canvases.Add(Gui);
    }

    internal List<Camera> Cameras => _cameras;

    internal List<Light> Lights { get; } = [];

    /// <summary>Those that were switched off stay until something is drawn: many go in one pass, and who is back by then never left.</summary>
    internal List<Renderer> Renderers { get; } = [];

    /// <summary>True when one of <see cref="Renderers"/> was switched off.</summary>
    internal bool HasSleepers { private get; set; }

    internal List<Projector> Projectors { get; } = [];

    internal RenderTexturePool Targets { get; } = new();

    internal GroundPictures Ground { get; } = new();

    internal GuiPass Gui { get; } = new();

    /// <summary>What the window shows, when it has not as many pixels as the window; else null, and drawing goes to the window.</summary>
    internal RenderTexture? WindowTarget { get; private set; }

    /// <summary>The skinned renderers that are to be posed before anything is drawn, each once.</summary>
    internal List<SkinnedMeshRenderer> Posing { get; } = [];

    /// <summary>So many times simpler bodies may be in the low quality, by how many triangles those of the last frame have without it.</summary>
    internal float Crowding { get; private set; } = 1;

    /// <summary>Grows with each round of posing.</summary>
    internal int PoseRound { get; private set; } = 1;

    private static IGraphics Graphics => Host.Current.Settings.Graphics;

    /// <summary>Has the canvas drawn from now on.</summary>
    public void Add(ICanvasLayer canvas) => _canvases.Add(canvas);

    public void Remove(ICanvasLayer canvas) => _canvases.Remove(canvas);

    internal CameraPass NewPass(Camera camera)
    {
        var pass = new CameraPass(camera, _lights);
        _passes.Add(pass);
        return pass;
    }

    internal void Add(Camera camera) => _cameras.Add(camera);

    internal void Remove(Camera camera) => _cameras.Remove(camera);

    internal void Add(Renderer renderer)
    {
        if (!renderer.IsListed) Renderers.AddQuickly(renderer);
        renderer.IsListed = true;
    }

    internal void Draw()
    {
        DropSleepers();
        Crowding = DrawQuality.Index == 0 ? Math.Clamp((float)_bodyTriangles / FewBodies, 1, MostCrowding) : 1;
        _bodyTriangles = 0;
        SizeWindowTarget();
        SortByDepth(_cameras);
        _canvases.SortByOrder();
        _lights.Read(Lights);
        _seen.Clear();
        for (var i = 0; i < _cameras.Count; i++)
            if (_cameras[i].Layers != 0 && !IsCovered(i)) _seen.Add(_cameras[i]);
        foreach (var camera in _seen) camera.Pass.Gather(this);
        Pose();
        Host.Current.ShowLastPicture();
        Ground.Draw(Graphics, _lights);
        for (var i = 0; i < _seen.Count; i++) DrawGathered(_seen[i]);
        Gui.Run();
        _canvases.DrawOverlays(Graphics, WindowTarget);

        if (WindowTarget.Live() is { } picture)
        {
            WindowTarget = null;
            picture.DrawTo(null);
            WindowTarget = picture;
        }
        for (var i = 0; i < Renderers.Count; i++) Renderers[i].Show(Renderers[i].Stepping && Renderers[i].SeenInFrame == Clock.FrameNumber);
        Targets.FreeUnused();
        FreeUnseen();
    }

    /// <summary>Draws one camera at once, enabled or not.</summary>
    internal void Draw(Camera camera)
    {
        if (camera.Layers == 0) return;
        DropSleepers();
        _lights.Read(Lights);
        camera.Pass.Gather(this);
        Pose();
        Ground.Draw(Graphics, _lights);
        DrawGathered(camera);
    }

    /// <summary>Where nobody moves, something may be loaded next that takes long, and the picture has to be seen before that.</summary>
    internal void Present() => Host.Current.Settings.Window.Present(mayWait: _bodyTriangles > 0);

    /// <summary>Whether a later camera begins the same picture anew.</summary>
    private bool IsCovered(int place)
    {
        for (var i = place + 1; i < _cameras.Count; i++)
            if (_cameras[i] is { Layers: not 0, Clear: ClearKind.Sky or ClearKind.Color } later && later.Target.Live() == _cameras[place].Target.Live()) return true;
        return false;
    }

    /// <summary>Gives back what the cameras of closed pages have drawn for themselves. The world's comes back at once, and so must its shadows.</summary>
    private void FreeUnseen()
    {
        for (var i = _passes.Count - 1; i >= 0; i--)
        {
            var pass = _passes[i];
            if (pass.Camera.Gone) _passes.RemoveAt(i);
            else if (!pass.Camera.IsMain && Clock.FrameNumber - pass.SeenInFrame > KeptFrames) pass.Free();
        }
    }

    private void DropSleepers()
    {
        if (HasSleepers) Renderers.RemoveAll(static renderer => !(renderer.IsListed = renderer.Stepping));
        HasSleepers = false;
    }

    private void DrawGathered(Camera camera)
    {
        if (camera.Layers == 0) return;
        camera.Pass.Draw(Graphics, _canvases, camera.Target.Live() ?? WindowTarget);
    }

    private void Pose()
    {
        if (Posing.Count > 0) Host.Current.Animation.Pose(Posing);
        foreach (var body in Posing) _bodyTriangles += body.Mesh!.TriangleCount;
        Posing.Clear();
        PoseRound++;
    }

    private void SizeWindowTarget()
    {
        var (width, height) = Screen.Scales ? (Screen.Width, Screen.Height) : (0, 0);
        if ((WindowTarget.Live()?.Width ?? 0) == width && (WindowTarget.Live()?.Height ?? 0) == height) return;
        EngineObject.DestroyNow(WindowTarget);
        WindowTarget = width == 0 ? null : new RenderTexture(width, height) { Name = "Window" };
    }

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
