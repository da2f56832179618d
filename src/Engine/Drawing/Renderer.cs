using Maths;

namespace Engine;

/// <summary>Base of what cameras see: materials, bounds, shadows, visibility.</summary>
public abstract partial class Renderer : Component
{
    private Material[] _shared = [];
    private Material[]? _own;

    /// <summary>The authored materials, one for each part of the mesh. Changing one changes all that share it.</summary>
    public Material[] SharedMaterials
    {
        get => _shared;
        set
        {
            _shared = value;
            _own = null;
        }
    }

    public Material? SharedMaterial
    {
        get => _shared.Length > 0 ? _shared[0] : null;
        set => SharedMaterials = value == null ? [] : [value];
    }

    /// <summary>This renderer's own copies, made when first asked for; whoever asks destroys them.</summary>
    public Material[] Materials
    {
        get => _own ??= Array.ConvertAll(_shared, static shared => shared ? new Material(shared) : shared);
        set => _own = value;
    }

    public Material? Material
    {
        get => Materials is [var first, ..] ? first : null;
        set => Materials = value == null ? [] : [value];
    }

    public bool CastsShadows { get; set; } = true;

    public bool ReceivesShadows { get; set; } = true;

    /// <summary>Among transparent things of one queue, higher numbers cover lower ones.</summary>
    public int Order { get; set; }

    /// <summary>True when a camera drew it in the last frame.</summary>
    public bool Visible { get; internal set; }

    /// <summary>The box around it in the world.</summary>
    public abstract Bounds Bounds { get; }

    /// <summary>Set by the canvas that draws this renderer between its graphics; cameras then pass it over.</summary>
    public bool OnCanvas { get; set; }

    public event Action? BecameVisible;

    public event Action? BecameInvisible;

    internal Material[] DrawnMaterials => _own ?? _shared;

    protected override void OnEnabled() => Host.Current.Drawing.Add(this);

    protected override void OnDisabled() => Host.Current.Drawing.Remove(this);

    internal void Show(bool visible)
    {
        if (Visible == visible) return;
        Visible = visible;
        (visible ? BecameVisible : BecameInvisible)?.Invoke();
    }
}
