using System.Numerics;
using Maths;
using Size = System.Drawing.Size;

namespace Engine;

/// <summary>Looks along its forward axis and draws the layers of its mask, to the window or to a texture.</summary>
public sealed partial class Camera : Component
{
    private readonly List<(DrawMoment Moment, RecordedDraws Draws)> _recorded = [];
    private CameraPass? _pass;

    /// <summary>The camera through which the player sees the world; null when none is enabled.</summary>
    public static Camera? Main
    {
        get
        {
            foreach (var camera in Host.Current.Drawing.Cameras)
                if (camera.IsMain) return camera;
            return null;
        }
    }

    /// <summary>The enabled cameras, by depth.</summary>
    public static IReadOnlyList<Camera> All => Host.Current.Drawing.Cameras;

    public bool IsMain { get; set; }

    /// <summary>Degrees from the lower edge to the upper one.</summary>
    public float FieldOfView { get; set; } = 60;

    public bool Orthographic { get; set; }

    /// <summary>Half the height that an orthographic camera sees.</summary>
    public float OrthographicSize { get; set; } = 5;

    public float Near { get; set; } = 0.3f;

    public float Far { get; set; } = 1000;

    /// <summary>Cameras draw from the lowest depth to the highest.</summary>
    public float Depth { get; set; }

    public ClearKind Clear { get; set; }

    public Color Background { get; set; } = new(0.19f, 0.3f, 0.47f, 0);

    /// <summary>One bit for each layer that is drawn.</summary>
    public int Layers { get; set; } = -1;

    /// <summary>Draws here instead of to the window.</summary>
    public RenderTexture? Target { get; set; }

    /// <summary>
    /// So many pixels to the right and up the finished picture lies beside its place; mirrored, it goes on up to the edge. A shake costs far
    /// less so than one of the camera, after which everything has to be drawn anew.
    /// </summary>
    public Size Shift { get; set; }

    /// <summary>The place that the player watches. Bodies that stand there are drawn in full, however many there are around them.</summary>
    public Vector3 Focus { get; set; }

    /// <summary>For each layer how far its objects are drawn; 0 means as far as the camera sees.</summary>
    public float[] LayerDistances { get; } = new float[32];

    public int PixelWidth => Target.Live()?.Width ?? Screen.Width;

    public int PixelHeight => Target.Live()?.Height ?? Screen.Height;

    internal CameraPass Pass => _pass ??= Host.Current.Drawing.NewPass(this);

    /// <summary>Draws the camera's picture at once, also while the camera is disabled.</summary>
    public void Render() => Host.Current.Drawing.Draw(this);

    /// <summary>Has the draws repeated in every frame from now on.</summary>
    public void Add(DrawMoment moment, RecordedDraws draws) => _recorded.Add((moment, draws));

    public void Remove(RecordedDraws draws) => _recorded.RemoveAll(entry => ReferenceEquals(entry.Draws, draws));

    /// <summary>False only when the camera does not see the box for certain.</summary>
    public bool Sees(Bounds box) => new Frustum(ViewMatrix * ProjectionMatrix).Sees(box);

    internal void CollectRecorded(DrawMoment moment, DrawQueue queue)
    {
        queue.Clear();
        foreach (var (when, draws) in _recorded)
            if (when == moment) draws.Collect(queue, Pass);
    }

    protected override void OnEnabled() => Host.Current.Drawing.Add(this);

    protected override void OnDisabled() => Host.Current.Drawing.Remove(this);

    protected override void OnDestroyed() => _pass?.Free();
}
