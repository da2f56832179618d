/*
 * Checks what images hand to the canvas: the vertices and commands to draw, and the items kept for
 * the pointer. Each change is followed by a frame before the canvas's picture is read.
 */
using System.Drawing;
using System.Numerics;
using Engine.UI;

namespace Engine.Tests.UI;

public sealed class ImageTests : CanvasHost
{
    [Fact]
    public void AMaterialOfItsOwnFindsTheSpriteInItsAtlas()
    {
        var atlas = new Texture(64, 64, new byte[64 * 64 * 4]);
        var image = Add<Image>(0, 0, 100, 100);
        image.Sprite = new Sprite(atlas, new RectangleF(16, 32, 16, 8));
        Frames(1);
        image.Material = new Material("Dye");
        Frames(1);

        Assert.Same(atlas, Assert.Single(Canvas.Picture.List.Commands).Texture);
        var corners = Canvas.Picture.List.Vertices.Select(vertex => vertex.Uv);
        // The sprite's pixels divided by the atlas's 64: 16 and 32 give 0.25 and 0.5, the far
        // corner 32 and 40 gives 0.5 and 0.625.
        Assert.Equal([new Vector2(0.25f, 0.5f), new Vector2(0.5f, 0.5f), new Vector2(0.5f, 0.625f), new Vector2(0.25f, 0.625f)], corners);
    }

    [Fact]
    public void WhatHasNoOpacityIsLeftToThePointerAlone()
    {
        var image = Add<Image>(0, 0, 100, 100);
        image.Color = Maths.Color.White.WithAlpha(0.001f);
        Frames(1);
        Assert.Empty(Canvas.Picture.List.Commands);
        // Nothing is drawn, yet the item remains, so an invisible image can still be hit.
        Assert.Single(Canvas.Picture.Items.ToArray());

        // This one has colours of its own.
        image.Material = new Material("Hole");
        Frames(1);
        Assert.Single(Canvas.Picture.List.Commands);
    }
}
