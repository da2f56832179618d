using System.Numerics;
using Engine.Backend;
using Maths;

namespace Engine;

/// <summary>
/// Throws a material along its forward axis onto what lies in its box, like a slide: marks and spell areas on the ground. The material
/// learns the box as the matrix "qx_Projector".
/// </summary>
public sealed partial class Projector : Component
{
    private static readonly PropertyId s_matrix = "qx_Projector";

    private Material? _drawn;

    /// <summary>Half the height of the box.</summary>
    public float OrthographicSize { get; set; } = 1;

    /// <summary>The width of the box, in heights.</summary>
    public float AspectRatio { get; set; } = 1;

    public float Near { get; set; } = 0.1f;

    public float Far { get; set; } = 10;

    /// <summary>One bit for each layer that stays free of it.</summary>
    public int IgnoredLayers { get; set; }

    public Material? Material { get; set; }

    /// <summary>The box in the world.</summary>
    internal Bounds Bounds => new Bounds(
        new Vector3(0, 0, (Near + Far) / 2), new Vector3(OrthographicSize * AspectRatio, OrthographicSize, (Far - Near) / 2))
        .Transform(Transform.WorldMatrix);

    /// <summary>Takes row vectors of the world to −1 to 1 across the box, y downwards, and 0 to 1 from near to far.</summary>
    public Matrix4x4 Matrix
    {
        get
        {
            var transform = Transform;
            var toLocal = Matrix4x4.CreateTranslation(-transform.Position)
                * Matrix4x4.CreateFromQuaternion(Quaternion.Conjugate(transform.WorldRotation));
            var depth = MathF.Max(Far - Near, 1e-5f);
            return toLocal * new Matrix4x4
            {
                M11 = 1 / MathF.Max(OrthographicSize * AspectRatio, 1e-5f),
                M22 = -1 / MathF.Max(OrthographicSize, 1e-5f),
                M33 = 1 / depth,
                M43 = -Near / depth,
                M44 = 1,
            };
        }
    }

    protected override void OnEnabled() => Host.Current.Drawing.Projectors.Add(this);

    protected override void OnDisabled() => Host.Current.Drawing.Projectors.Remove(this);

    /// <summary>Draws the receivers again with the projected material.</summary>
    internal void Collect(CameraPass pass, DrawQueue queue, List<Renderer> receivers)
    {
        if (!Material) return;
        var box = Bounds;
        // Projectors may share a material, yet each has its own box.
        if (!_drawn) _drawn = new Material(Material);
        _drawn.CopyFrom(Material);
        _drawn.Set(s_matrix, Matrix);
        foreach (var receiver in receivers)
        {
            if ((IgnoredLayers >> receiver.Owner.Layer & 1) != 0 || !receiver.Bounds.Touches(box)) continue;
            receiver.CollectAgain(queue, _drawn, LightPick.None, pass.PixelsOf(box));
        }
    }
}
