using System.Numerics;
using Maths;

namespace Engine.Backend;

/// <summary>Where a row of things is drawn to, and what they all share.</summary>
public sealed class View
{
    /// <summary>The window when there is none.</summary>
    public RenderTexture? Target { get; set; }

    public ClearKind Clear { get; set; }

    public Color Background { get; set; }

    /// <summary>Takes row vectors of the world to −1 to 1 on each axis.</summary>
    public Matrix4x4 ViewProjection { get; set; }

    public Vector3 Eye { get; set; }

    /// <summary>False on canvases, which no fog reaches.</summary>
    public bool HasAir { get; set; } = true;

    /// <summary>Up to here the air changes nothing.</summary>
    public float ClearAir { get; set; }

    /// <summary>The axes of the screen in the world, for what always faces it.</summary>
    public Vector3 Right { get; set; } = Vector3.UnitX;

    public Vector3 Up { get; set; } = Vector3.UnitY;

    /// <summary>How large a pixel is one metre away, or at any distance in a view without perspective; 0 where that does not matter.</summary>
    public float PixelSize { get; set; }

    public bool HasPerspective { get; set; }

    /// <summary>It has few pixels, so that pictures of the ground may have fewer, too.</summary>
    public bool IsSmall { get; set; }

    /// <inheritdoc cref="Camera.Focus"/>
    public Vector3 Focus { get; set; }

    /// <summary>So many times simpler bodies may be, as there are so many of them; 1 for a few.</summary>
    public float Crowding { get; set; } = 1;

    public List<LightValue> Lights { get; set; } = [];

    /// <summary>Depth as the sun sees it; null without shadows.</summary>
    public RenderTexture? Shadows { get; set; }

    /// <summary>Takes the world to coordinates and depth in <see cref="Shadows"/>.</summary>
    public Matrix4x4 ShadowMatrix { get; set; }

    /// <summary>Where the sun may be hidden, as far as the last frame knew; null without shadows.</summary>
    internal ShadeMap? Shade { get; set; }

    /// <summary>Those on the ground that it sees; null where nobody stands on any.</summary>
    internal RoundShadows? RoundShadows { get; init; }

    /// <summary>How large a pixel is where the view shows a box best.</summary>
    public float PixelSizeAt(in Bounds box) => HasPerspective ? PixelSize * MathF.Sqrt(box.DistanceSquared(Eye)) : PixelSize;
}
