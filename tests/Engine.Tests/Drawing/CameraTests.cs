/*
 * Tests how the camera turns places in the world into pixels and back, which camera counts as the
 * main one, and what lies in its view. The window is 1280 × 720, so its middle is at 640, 360.
 * Pixels carry the depth as their third number, and ScreenToWorld needs it to find the same place
 * again.
 */
using System.Numerics;
using Maths;

namespace Engine.Tests.Drawing;

public sealed class CameraTests : DrawingHost
{
    /// <summary>
    /// At 90 degrees half the height of the view equals the depth. 10 units at depth 10 are
    /// therefore 360 pixels, upwards as well as sideways. A place behind the camera is not refused
    /// but has a negative depth.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 10, 640, 360, 10)]
    [InlineData(0, 10, 10, 640, 720, 10)]
    [InlineData(10, 0, 10, 1000, 360, 10)]
    [InlineData(0, 0, -5, 640, 360, -5)]
    public void PlacesInTheWorldBecomePixelsFromTheBottomLeft(float x, float y, float z, float pixelX, float pixelY, float depth)
    {
        Camera.FieldOfView = 90;
        var pixel = Camera.WorldToScreen(new Vector3(x, y, z));
        Assert.Equal(new Vector3(pixelX, pixelY, depth), pixel);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void PixelsLeadBackToTheWorld(bool orthographic)
    {
        Camera.Orthographic = orthographic;
        Camera.Transform.Position = new Vector3(3, 8, -2);
        Camera.Transform.EulerAngles = new Vector3(30, 70, 0);
        var world = new Vector3(9, 5, 1);

        var pixel = Camera.WorldToScreen(world);
        Assert.True(Vector3.Distance(world, Camera.ScreenToWorld(pixel)) < 1e-3f);
        var ray = Camera.ScreenToRay(new Vector2(pixel.X, pixel.Y));
        // The point of the ray nearest to the place. The product is a distance along the ray only
        // if its direction has the length 1.
        var onRay = ray.At(Vector3.Dot(world - ray.Origin, ray.Direction));
        Assert.True(Vector3.Distance(world, onRay) < 1e-3f);
    }

    [Fact]
    public void TheMainCameraMayBeMissing()
    {
        Assert.Null(Camera.Main);
        Camera.IsMain = true;
        Assert.Same(Camera, Camera.Main);
        // Being marked as main is not enough: the camera must also be active, or it is left out of
        // both Main and All.
        Camera.Owner.SetActive(false);
        Assert.Null(Camera.Main);
        Assert.Empty(Camera.All);
    }

    /// <summary>
    /// One case each for in front, behind, beside and too far away.
    /// </summary>
    [Theory]
    [InlineData(0, 0, 20, true)]
    [InlineData(0, 0, -20, false)]
    [InlineData(60, 0, 20, false)]
    [InlineData(0, 0, 1200, false)]
    public void SeesWhatLiesBeforeIt(float x, float y, float z, bool seen) =>
        Assert.Equal(seen, Camera.Sees(new Bounds(new Vector3(x, y, z), Vector3.One)));
}
