using System.Numerics;
using Maths;

namespace Engine;

/// <summary>
/// Shines along its forward axis from everywhere, or around its position. The first active directional light on layer 13 is the
/// sun, the only one that casts shadows.
/// </summary>
public sealed partial class Light : Component
{
    public const int SunLayer = 13;

    public new LightKind Kind { get; set; }

    public Color Color { get; set; } = Color.White;

    public float Intensity { get; set; } = 1;

    /// <summary>Where a point light ends.</summary>
    public float Range { get; set; } = 10;

    public ShadowKind Shadows { get; set; }

    /// <summary>One bit for each layer that is lit.</summary>
    public int Layers { get; set; } = -1;

    /// <summary>Where it shines from, as far as the picture knows: kept by <see cref="LightSet"/>.</summary>
    internal Vector3 ShownAt { get; set; } = new(float.PositiveInfinity);

    public static Light? Sun
    {
        get
        {
            foreach (var light in Host.Current.Drawing.Lights)
                if (light.Kind == LightKind.Directional && light.Owner.Layer == SunLayer) return light;
            return null;
        }
    }

    protected override void OnEnabled() => Host.Current.Drawing.Lights.Add(this);

    protected override void OnDisabled() => Host.Current.Drawing.Lights.Remove(this);
}
