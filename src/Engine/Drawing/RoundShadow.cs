using System.Numerics;
using Engine.Backend;
using Maths;

namespace Engine;

/// <summary>
/// A soft shadow on the ground below a body that moves. It is seen where <see cref="DrawQuality.RoundShadowLayers"/> gives the body no
/// true one.
/// </summary>
public sealed partial class RoundShadow : Renderer
{
    /// <summary>A low sun draws the shadow out to so many times its radius.</summary>
    private const float MostLength = 5;

    public RoundShadow() => CastsShadows = false;

    /// <summary>Half of what the body covers, in metres of its own size.</summary>
    public float Radius { get; set; } = 0.6f;

    /// <summary>Whose shadow it is; there is none while that casts none.</summary>
    public Renderer? Body { get; set; }

    public override Bounds Bounds => new(Transform.Position, new Vector3(Radius * Transform.WorldScale.X * MostLength));

    internal override void Collect(DrawQueue queue, View view, float distance, LightPick lights)
    {
        if (!DrawQuality.HasRoundShadow(Owner.Layer) || Body.Live() is { CastsShadows: false }) return;
        view.RoundShadows?.Add(Transform.Position, Radius * Transform.WorldScale.X, distance, lights);
    }
}
