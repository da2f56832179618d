using System.Numerics;
using Maths;

namespace Engine;

/// <summary>Draws a sprite in the world, 100 of its pixels to a unit.</summary>
public sealed partial class SpriteRenderer : Renderer
{
    public Sprite? Sprite { get; set; }

    public Color Color { get; set; } = Color.White;

    public override Bounds Bounds
    {
        get
        {
            if (!Sprite) return new Bounds(Transform.Position, default);
            var size = new Vector2(Sprite.Rectangle.Width, Sprite.Rectangle.Height) / Sprite.PixelsPerUnit;
            var middle = (new Vector2(0.5f) - Sprite.Pivot) * size;
            return new Bounds(new Vector3(middle, 0), new Vector3(size / 2, 0)).Transform(Transform.WorldMatrix);
        }
    }
}
