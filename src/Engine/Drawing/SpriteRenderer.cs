/*
 * Queues a sprite as one quad in local space, kept in a draw list between frames. Collect rebuilds
 * the list only when the sprite or colour has changed; movement needs no rebuild, since each item
 * carries the world matrix. Bounds works out the same rectangle separately, so the two must change
 * together.
 */
using System.Numerics;
using Engine.Backend;
using Maths;

namespace Engine;

/// <summary>Draws a sprite in the world, 100 of its pixels to a unit.</summary>
public sealed partial class SpriteRenderer : Renderer
{
    private static readonly Material s_plain = new("Unlit");

    private readonly DrawList _quad = new();
    /// <summary>
    /// What the quad was built from; it starts without a sprite, so the first one collected gets
    /// built.
    /// </summary>
    private (Sprite?, Color) _drawn;

    public Sprite? Sprite { get; set; }

    public Color Color { get; set; } = Color.White;

    public override Bounds Bounds
    {
        get
        {
            if (!Sprite) return new Bounds(Transform.Position, default);
            var size = new Vector2(Sprite.Rectangle.Width, Sprite.Rectangle.Height) / Sprite.PixelsPerUnit;
            // From the pivot to the middle: 100 × 200 pixels with pivot (0.5, 0) make 1 × 2 units
            // with the middle at (0, 1).
            var middle = (new Vector2(0.5f) - Sprite.Pivot) * size;
            return new Bounds(new Vector3(middle, 0), new Vector3(size / 2, 0)).Transform(Transform.WorldMatrix);
        }
    }

    internal override void Collect(DrawQueue queue, View view, float distance, LightPick lights)
    {
        if (!Sprite) return;
        if (_drawn != (Sprite, Color)) Rebuild(Sprite);
        ref var item = ref queue.Add(SharedMaterials.Length > 0 ? MaterialOf(0) : s_plain, distance, Order);
        item.List = _quad;
        item.Texture = Sprite.Texture;
        item.World = Transform.WorldMatrix;
    }

    protected override void OnDestroyed() => Host.Current.Settings.Graphics.Forget(_quad);

    private void Rebuild(Sprite sprite)
    {
        _drawn = (sprite, Color);
        var size = new Vector2(sprite.Rectangle.Width, sprite.Rectangle.Height) / Sprite.PixelsPerUnit;
        // Puts the pivot on the local origin: the same sprite starts at (-0.5, 0).
        var low = -sprite.Pivot * size;
        _quad.Clear();
        _quad.AddQuad(new Vector3(low, 0), new Vector3(size.X, 0, 0), new Vector3(0, size.Y, 0), sprite.UvMin, sprite.UvMax, Color.ToBytes());
        _quad.Commands.Add(new DrawCommand(0, 6));
    }
}
