using System.Drawing;
using System.Runtime.CompilerServices;
using Engine.Backend;
using Maths;

namespace Engine;

/// <summary>Base of what cameras see: materials, bounds, shadows, visibility.</summary>
public abstract partial class Renderer : Component
{
    private static readonly Material s_missing = new("Missing");

    [Authored("materials")]
    private Material[] _shared = [];

    private Material[]? _own;
    private bool _complained;

    /// <summary>The authored materials, one for each part of the mesh. Changing one changes all that share it.</summary>
    [Authored("materials")]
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

    internal long SeenInFrame { get; set; }

    /// <summary>Kept by <see cref="ShadowPass"/>: where and how it last cast its shadow.</summary>
    internal ulong ShadowMark { get; set; }

    /// <summary>Kept by <see cref="DrawingSystem"/>.</summary>
    internal bool IsListed { get; set; }

    /// <summary>Puts what a camera draws of this renderer into the queue.</summary>
    internal abstract void Collect(DrawQueue queue, View view, float distance, LightPick lights);

    /// <summary>Puts parts of the mesh into the queue once more, with another material; all of them unless one is named.</summary>
    internal virtual void CollectAgain(DrawQueue queue, Material material, LightPick lights, Rectangle? clip, int part = -1) { }

    /// <summary>Puts what darkens the ground into the queue, drawn with a material that leaves only depth.</summary>
    internal virtual void CollectShadow(DrawQueue queue, View view, Material depth) { }

    /// <summary>The material for a part of the mesh; the last one serves all further parts.</summary>
    private protected Material MaterialOf(int part)
    {
        var materials = _own ?? _shared;
        if (materials.Length > 0 && materials[Math.Min(part, materials.Length - 1)] is { Gone: false } material) return material;
        if (!_complained) Log.Warning($"{Name} has no material for part {part} of its mesh.");
        _complained = true;
        return s_missing;
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    protected override void OnEnabled()
    {
        Host.Current.Drawing.Add(this);
        UI.Canvas.MarkAbove(Transform);
    }

    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    protected override void OnDisabled()
    {
        Host.Current.Drawing.HasSleepers = true;
        if (OnCanvas) UI.Canvas.MarkAbove(Transform);
        Show(false);
    }

    internal void Show(bool visible)
    {
        if (Visible == visible) return;
        Visible = visible;
        (visible ? BecameVisible : BecameInvisible)?.Invoke();
    }
}
