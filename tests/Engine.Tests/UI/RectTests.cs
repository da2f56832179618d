/*
 * Checks the arithmetic of rectangles: anchors, pivot, offsets, change of parent, and the scale of
 * a canvas seen through a camera. Rectangles made by the five-argument Add have their pivot in the
 * lower left corner, so their anchored position is that corner. Expected places are worked out in
 * the parent's units and then compared in world or screen coordinates.
 */
using System.Numerics;
using Engine.UI;

namespace Engine.Tests.UI;

public sealed class RectTests : CanvasHost
{
    /// <summary>
    /// In the third case anchors span the parent, so the size is 400 - 20 by 200 - 10, centred with
    /// margins of 10 and 5. In the fourth the pivot is on the upper edge at 200 - 8 = 192, and a
    /// height of 32 puts the bottom at 160.
    /// </summary>
    [Theory]
    // Anchors as minimum and maximum, pivot, position, size delta; then the lower left corner and size on a parent of 400 × 200.
    [InlineData(0, 0, 0, 0, 0, 0, 10, 20, 50, 30, 10, 20, 50, 30)]
    [InlineData(0.5f, 0.5f, 0.5f, 0.5f, 0.5f, 0.5f, 0, 0, 100, 40, 150, 80, 100, 40)]
    [InlineData(0, 0, 1, 1, 0.5f, 0.5f, 0, 0, -20, -10, 10, 5, 380, 190)]
    [InlineData(0, 1, 1, 1, 0.5f, 1, 0, -8, 0, 32, 0, 160, 400, 32)]
    public void AnchorsPlaceARectangleInItsParent(
        float minX, float minY, float maxX, float maxY, float pivotX, float pivotY, float x, float y, float w, float h,
        float left, float bottom, float width, float height)
    {
        var parent = Add<Image>(100, 100, 10, 10).Rect;
        var rect = parent.Add<Rect>();
        rect.SetAnchors(new Vector2(minX, minY), new Vector2(maxX, maxY));
        rect.Pivot = new Vector2(pivotX, pivotY);
        rect.AnchoredPosition = new Vector2(x, y);
        rect.SizeDelta = new Vector2(w, h);
        // The parent gets its real size only after the child is set up, so the child's place must
        // follow from its anchors and not be fixed when they are set.
        parent.SizeDelta = new Vector2(400, 200);

        var corners = new Vector3[4];
        // Corner 0 is the lower left and corner 2 the upper right. Both are world positions, hence
        // the parent's 100 in the expectations.
        rect.GetWorldCorners(corners);
        Assert.Equal(new Vector2(width, height), rect.Size);
        Assert.Equal(new Vector3(100 + left, 100 + bottom, 0), corners[0]);
        Assert.Equal(new Vector3(100 + left + width, 100 + bottom + height, 0), corners[2]);
    }

    [Fact]
    public void ANewPivotKeepsTheAnchoredPositionAndOffsetsFollowIt()
    {
        var rect = Add<Image>(100, 50, 200, 100).Rect;
        // The anchored position stays at 100, 50 and the rectangle itself shifts around it: its
        // lower left offset becomes 100 - 200 = -100 and 50 - 0.5 * 100 = 0.
        rect.Pivot = new Vector2(1, 0.5f);

        Assert.Equal(new Vector2(100, 50), rect.AnchoredPosition);
        Assert.Equal(new Vector2(-100, 0), rect.OffsetMin);
        // Setting OffsetMin moves only the lower left corner. The upper right one stays at 100,
        // 100, which leaves a size of 100 by 100 and puts the pivot at 100, 50 again.
        rect.OffsetMin = new Vector2(0, 0);
        Assert.Equal(new Vector2(100, 100), rect.Size);
        Assert.Equal(new Vector2(100, 50), rect.AnchoredPosition);
    }

    [Fact]
    public void ANewParentKeepsTheWorldPlaceOrTheAnchoredOne()
    {
        var rect = Add<Image>(300, 200, 40, 40).Rect;
        var first = Add<Image>(100, 100, 500, 500).Rect;
        // By default the world place is kept, so the anchored position is rewritten to 300 - 100
        // and 200 - 100. With keepWorld off, those 200, 100 stay and are read against the new
        // parent instead.
        rect.SetParent(first);
        Assert.Equal(new Vector2(200, 100), rect.AnchoredPosition);
        Assert.Equal(new Vector3(300, 200, 0), rect.Position);

        rect.SetParent(Root, keepWorld: false);
        Assert.Equal(new Vector3(200, 100, 0), rect.Position);
    }

    /// <summary>
    /// The factor is the smaller of width / 1280 and height / 720. For 2560 by 1080 that is 1.5
    /// rather than 2, and 2560 / 1.5 gives the width of 1706.67, so the canvas is never smaller
    /// than the reference.
    /// </summary>
    [Theory]
    [InlineData(1280, 720, 1, 1280, 720)]
    [InlineData(2560, 1080, 1.5f, 1706.6667f, 720)]
    [InlineData(640, 720, 0.5f, 1280, 1440)]
    public void ACameraCanvasIsTwoUnitsHighAndFitsTheReference(int screenWidth, int screenHeight, float factor, float width, float height)
    {
        Window.Width = screenWidth;
        Window.Height = screenHeight;
        var camera = new SceneObject("UICamera").AddComponent<Camera>();
        camera.Orthographic = true;
        // Half the height that the camera sees, so the canvas must reach from -1 to 1 in the world
        // whatever its size in its own units.
        camera.OrthographicSize = 1;
        Canvas.Camera = camera;
        Frames(1);

        Assert.Equal(factor, Canvas.ScaleFactor, 4);
        Assert.Equal(width, Root.Width, 2);
        Assert.Equal(height, Root.Height, 2);
        var corners = new Vector3[4];
        Root.GetWorldCorners(corners);
        Assert.Equal(-1, corners[0].Y, 4);
        Assert.Equal(1, corners[1].Y, 4);

        // The dot is placed from the centre of the canvas. At 2560 by 1080 it appears at 1280 +
        // 100 * 1.5 = 1430, and the way back from the screen must end at its own origin.
        var dot = Root.Add<Image>().Rect;
        dot.AnchoredPosition = new Vector2(100, 50);
        var screen = Rect.ToScreen(dot.Position, camera);
        Assert.Equal(screenWidth / 2f + 100 * factor, screen.X, 2);
        Assert.True(dot.TryToLocal(screen, camera, out var local));
        Assert.True(local.Length() < 0.01f);
    }
}
