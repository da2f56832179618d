using System.Diagnostics.CodeAnalysis;
using System.Numerics;
using Engine.Backend;
using Maths;

namespace Engine;

/// <summary>
/// Draws a mesh that bones and blend shapes bend. The animation system poses the vertices of visible ones once a frame, after the
/// late steps; all passes then draw the result.
/// </summary>
public sealed partial class SkinnedMeshRenderer : SolidRenderer
{
    private const float NearFocus = 0.3f;

    private Mesh? _mesh;
    private float[] _blendWeights = [];
    private int _askedInRound;

    /// <summary>The form of the mesh that is bent and drawn; the mesh itself while there is none.</summary>
    private Mesh? _form;

    private int _formRound;

    [Authored]
    public Mesh? Mesh
    {
        get => _mesh;
        set
        {
            _mesh = value;
            _form = null;
            _formRound = 0;
            _posedCount = 0;
            if (value == null) return;
            LocalBounds = value.Bounds;
            Array.Resize(ref _blendWeights, value.BlendShapes.Length);
        }
    }

    /// <summary>In the order of the mesh's bind poses; missing ones stand still.</summary>
    public Transform?[] Bones { get; set; } = [];

    /// <summary>What the local bounds hang on; the object itself when there is none.</summary>
    public Transform? RootBone { get; set; }

    /// <summary>The box that the body stays within, around the root bone.</summary>
    public Bounds LocalBounds { get; set; }

    public override Bounds Bounds => LocalBounds.Transform((RootBone.Live() ?? Transform).WorldMatrix);

    /// <summary>The weight of each blend shape, 0 to 100.</summary>
    public ReadOnlySpan<float> BlendShapeWeights => _blendWeights;

    /// <summary>Vertices in the world, as posing left them; while there are none the mesh is drawn at rest.</summary>
    internal ReadOnlySpan<PosedVertex> Posed => _posed.AsSpan(0, _posedCount);

    /// <summary>Grows with each pose, so that the device uploads it once.</summary>
    internal int PoseVersion { get; set; }

    /// <summary>What the drawing device keeps for the posed vertices.</summary>
    internal object? Device { get; set; }

    public void SetBlendShapeWeight(int shape, float weight)
    {
        if ((uint)shape < (uint)_blendWeights.Length) _blendWeights[shape] = weight;
    }

    private protected override Mesh? Drawn => Mesh;

    /// <summary>Asks for the vertices to be posed before anything is drawn.</summary>
    private protected override bool Prepare([NotNullWhen(true)] out Mesh? mesh)
    {
        if (!base.Prepare(out mesh)) return false;
        var drawing = Host.Current.Drawing;
        if (_askedInRound == drawing.PoseRound) return true;
        _askedInRound = drawing.PoseRound;
        drawing.Posing.Add(this);
        return true;
    }

    /// <summary>A body is bent once for all cameras, so the first that sees it chooses its form.</summary>
    private protected override Mesh FormFor(View view, Mesh mesh)
    {
        var round = Host.Current.Drawing.PoseRound;
        if (_formRound != round) _form = base.FormFor(view, mesh);
        _formRound = round;
        return _form!;
    }

    /// <summary>Nobody looks closely at one of many, but for the one whom the view follows.</summary>
    private protected override float PlainnessIn(View view) => view.Crowding > 1 && Bounds.DistanceSquared(view.Focus) > NearFocus * NearFocus ? view.Crowding : 1;

    /// <summary>All of a body is worked out by corner.</summary>
    private protected override ulong KeywordsIn(View view, bool shaded) => 0;

    private protected override ref DrawItem Add(DrawQueue queue, Mesh mesh, int part, Material material, float distance)
    {
        ref var item = ref base.Add(queue, mesh, part, material, distance);
        item.Body = this;
        return ref item;
    }

    protected override void OnDestroyed() => Host.Current.Settings.Graphics.Forget(this);
}
