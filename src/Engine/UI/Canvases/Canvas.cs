using System.Numerics;
using System.Runtime.CompilerServices;

namespace Engine.UI;

/// <summary>
/// Draws the graphics below it, later siblings on top: through a camera, or above everything without one. A canvas below another is
/// part of it, unless it has an order of its own. Disabling a canvas hides it with all canvases below, and leaves its objects running.
/// </summary>
public sealed partial class Canvas : UIComponent, ICanvasLayer
{
    private readonly CanvasPicture _picture = new();
    private Camera? _camera;
    private bool _ownOrder;
    private float _distance = 100;
    private bool _changed = true;
    private bool _drawn;

    /// <summary>The camera that sees the canvas; without one it lies above everything.</summary>
    public Camera? Camera
    {
        get => _camera.Live();
        set
        {
            _camera = value;
            FitScreen();
        }
    }

    /// <summary>Canvases of one camera with a higher order cover those with a lower one.</summary>
    public int Order { get; set; }

    /// <summary>Lets a canvas below another be drawn by its own <see cref="Order"/>.</summary>
    public bool OwnOrder
    {
        get => _ownOrder;
        set
        {
            _ownOrder = value;
            MarkAbove(Transform);
        }
    }

    /// <summary>How far before its camera the canvas stands.</summary>
    public float Distance
    {
        get => _distance;
        set
        {
            _distance = value;
            FitScreen();
        }
    }

    /// <summary>Pixels to a canvas unit.</summary>
    public float ScaleFactor { get; private set; } = 1;

    /// <summary>The topmost canvas above this one, or itself.</summary>
    public Canvas Root
    {
        get
        {
            var root = this;
            for (var at = Transform.Parent; at is not null; at = at.Parent)
                if (at.Owner.GetComponent<Canvas>() is { } canvas) root = canvas;
            return root;
        }
    }

    /// <summary>True when the canvas draws itself instead of being part of another one.</summary>
    internal bool IsLayer => _ownOrder || ReferenceEquals(Root, this);

    /// <summary>True for a layer that no disabled canvas above hides.</summary>
    internal bool IsShownLayer
    {
        get
        {
            for (var at = Transform.Parent; at is not null; at = at.Parent)
                if (at.Owner.GetComponent<Canvas>() is { } above && !(_ownOrder && above.Enabled)) return false;
            return true;
        }
    }

    internal CanvasPicture Picture
    {
        get
        {
            Update();
            return _picture;
        }
    }

    Camera? ICanvasLayer.Camera => Root.Camera;

    Matrix4x4 ICanvasLayer.Matrix => Transform.WorldMatrix;

    DrawList ICanvasLayer.List => _picture.List;

    /// <summary>Brings layout and pictures of all canvases up to date now instead of at the frame's end.</summary>
    public static void UpdateAll() => Host.Current.Layout.Update();

    /// <summary>Tells the canvas that draws an object that something there looks different.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    internal static void MarkAbove(Transform? at)
    {
        // Canvases stand on rectangles only, and what lies in the world has none above it.
        for (; at != null; at = at.Parent)
            if (at.GetType() == typeof(Rect) && at.Owner.GetComponent<Canvas>() is { } canvas) canvas._changed = true;
    }

    internal void MarkChanged() => _changed = true;

    /// <summary>Gives a topmost canvas the size of its screen and the place before its camera.</summary>
    internal void FitScreen()
    {
        if (!ActiveAndEnabled || !ReferenceEquals(Root, this)) return;
        var camera = Camera;
        var pixels = camera is null ? new Vector2(Screen.Width, Screen.Height) : new Vector2(camera.PixelWidth, camera.PixelHeight);
        ScaleFactor = GetComponent<CanvasScaler>() is { ActiveAndEnabled: true } scaler ? scaler.FactorFor(pixels) : 1;

        var (position, rotation, unitsPerPixel) = (new Vector3(pixels / 2, 0), Quaternion.Identity, 1f);
        if (camera is not null)
        {
            var height = camera.Orthographic ? camera.OrthographicSize : _distance * MathF.Tan(camera.FieldOfView * MathF.PI / 360);
            unitsPerPixel = 2 * height / pixels.Y;
            rotation = camera.Transform.WorldRotation;
            position = camera.Transform.Position + camera.Transform.Forward * _distance;
        }
        Rect.Drive(pixels / ScaleFactor, position, rotation, unitsPerPixel * ScaleFactor);
    }

    /// <summary>Makes the picture anew when something on the canvas changed.</summary>
    internal void Update()
    {
        if (!_changed && !_picture.HasMoved(this)) return;
        _changed = false;
        _picture.Make(this);
    }

    /// <summary>Joins or leaves what the frame draws.</summary>
    internal void SetDrawn(bool drawn)
    {
        if (_drawn == drawn) return;
        _drawn = drawn;
        _changed = true;
        if (drawn) Host.Current.Drawing.Add(this);
        else Host.Current.Drawing.Remove(this);
    }

    protected override void OnEnabled()
    {
        Host.Current.Layout.Add(this);
        MarkAbove(Transform);
    }

    protected override void OnDisabled()
    {
        Host.Current.Layout.Remove(this);
        SetDrawn(false);
        MarkAbove(Transform);
    }
}
