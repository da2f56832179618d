using System.Drawing;
using System.Numerics;

namespace Engine;

/// <summary>A part of a texture, in pixels from its top left, with a border that stays unstretched in frames.</summary>
public sealed class Sprite : EngineObject
{
    public const float PixelsPerUnit = 100;

    public Sprite(Texture texture, RectangleF? rectangle = null, Vector4 border = default, Vector2? pivot = null)
    {
        Texture = texture;
        Rectangle = rectangle ?? new RectangleF(0, 0, texture.Width, texture.Height);
        Border = border;
        Pivot = pivot ?? new Vector2(0.5f);
        Name = texture.Name;
    }

    public Texture Texture { get; }

    public RectangleF Rectangle { get; }

    /// <summary>Keeps the atlas loaded while its texture is in use; read anew, it would bring a second one.</summary>
    internal SpriteAtlas? Atlas { get; set; }

    /// <summary>Pixels kept at the left, bottom, right and top.</summary>
    public Vector4 Border { get; }

    /// <summary>Pixels to a canvas unit: sprites for sharp screens have more than one.</summary>
    public float Density { get; init; } = 1;

    /// <summary>The size on a canvas.</summary>
    public Vector2 Size => new Vector2(Rectangle.Width, Rectangle.Height) / Density;

    /// <summary>The point that stands on the object's position, as a fraction from the bottom left.</summary>
    public Vector2 Pivot { get; }

    /// <summary>The texture coordinates of the top left corner.</summary>
    public Vector2 UvMin => new(Rectangle.Left / Texture.Width, Rectangle.Top / Texture.Height);

    /// <summary>The texture coordinates of the bottom right corner.</summary>
    public Vector2 UvMax => new(Rectangle.Right / Texture.Width, Rectangle.Bottom / Texture.Height);
}
