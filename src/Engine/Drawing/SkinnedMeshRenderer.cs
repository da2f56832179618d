using System.Drawing;
using System.Numerics;
using Engine.Backend;
using Maths;

namespace Engine;

/// <summary>
/// Draws a mesh that bones and blend shapes bend. The animation system poses the vertices of visible ones once a frame, after the
/// late steps; all passes then draw the result.
/// </summary>
public sealed partial class SkinnedMeshRenderer : Renderer
{
    private Mesh? _mesh;
    private float[] _blendWeights = [];
    private int _askedInRound;

    [Authored]
    public Mesh? Mesh
    {
        get => _mesh;
        set
        {
            _mesh = value;
            Posed = [];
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
    internal PosedVertex[] Posed { get; set; } = [];

    /// <summary>Grows with each pose, so that the device uploads it once.</summary>
    internal int PoseVersion { get; set; }

    /// <summary>What the drawing device keeps for the posed vertices.</summary>
    internal object? Device { get; set; }

    public float GetBlendShapeWeight(int shape) => (uint)shape < (uint)_blendWeights.Length ? _blendWeights[shape] : 0;

    public void SetBlendShapeWeight(int shape, float weight)
    {
        if ((uint)shape < (uint)_blendWeights.Length) _blendWeights[shape] = weight;
    }

    internal override void Collect(DrawQueue queue, View view, float distance, LightPick lights)
    {
        if (!Mesh) return;
        AskForPose();
        for (var part = 0; part < Mesh.Triangles.Length; part++)
        {
            ref var item = ref queue.Add(MaterialOf(part), distance, Order);
            Fill(ref item, Mesh, part);
            item.Lights = lights;
            item.ReceivesShadows = ReceivesShadows;
        }
    }

    internal override void CollectAgain(DrawQueue queue, Material material, Rectangle? clip, int part = -1)
    {
        if (!Mesh) return;
        AskForPose();
        for (var i = Math.Max(part, 0); i < (part < 0 ? Mesh.Triangles.Length : part + 1); i++)
        {
            ref var item = ref queue.Add(material, 0, Order);
            Fill(ref item, Mesh, i);
            item.Clip = clip;
        }
    }

    internal override void CollectShadow(DrawQueue queue, Material depth)
    {
        if (!Mesh) return;
        AskForPose();
        for (var part = 0; part < Mesh.Triangles.Length; part++)
            if (MaterialOf(part).Queue < DrawQueue.FirstTransparent) Fill(ref queue.Add(depth, 0), Mesh, part);
    }

    protected override void OnDestroyed() => Host.Current.Settings.Graphics.Forget(this);

    private void AskForPose()
    {
        var drawing = Host.Current.Drawing;
        if (_askedInRound == drawing.PoseRound) return;
        _askedInRound = drawing.PoseRound;
        drawing.Posing.Add(this);
    }

    private void Fill(ref DrawItem item, Mesh mesh, int part)
    {
        item.Mesh = mesh;
        item.Part = part;
        item.Body = this;
        item.World = Transform.WorldMatrix;
    }
}
