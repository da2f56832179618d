/*
 * Checks that what rests before a resting camera is kept as a picture, and that only moving and
 * transparent things are drawn over it. The tests draw some twenty frames for the picture to
 * settle, change one thing and compare the recorded names. "sky" among them is the sign that the
 * picture was drawn anew.
 */
using System.Numerics;

namespace Engine.Tests.Drawing;

public sealed class StillPictureTests : DrawingHost
{
    private readonly MeshRenderer _wall, _cart;

    public StillPictureTests()
    {
        Camera.Clear = ClearKind.Sky;
        // A known level to begin with, as one of the Changes switches it to 1.
        DrawQuality.Index = 0;
        (_wall, _cart) = (Place("wall", new Vector3(0, 0, 12)), Place("cart", new Vector3(0, 0, 10)));
        // The Unlit material is in the transparent queue, so the glass is drawn over the picture
        // in each frame and never joins it.
        Place("glass", new Vector3(0, 0, 8), new Material("Unlit"));
    }

    [Fact]
    public void WhileTheCameraRestsOnlyWhatMovesIsDrawnOverAPicture()
    {
        Run(20);
        Assert.Equal(["cart", "glass"], DrawFrame());
        Assert.Equal(["Still", "Borrowed"], Device.Filled[^2..]);

        Camera.Transform.Position += Vector3.UnitX;
        // Sorted, because only what was drawn matters here and not in which order.
        Assert.Equal(["cart", "glass", "sky", "wall"], DrawFrame().Order());
    }

    [Fact]
    public void AShakeMovesTheFinishedPictureAndNothingIsDrawnAnew()
    {
        for (var i = 0; i < 20; i++) DrawFrame();
        Camera.Shift = new System.Drawing.Size(0, 5);
        // The cart has rested as well by now, so it is part of the picture that gets shifted.
        Assert.Equal(["glass"], DrawFrame());
        Assert.Equal(["Still", "Borrowed by 0 5"], Device.Filled[^2..]);
    }

    [Fact]
    public void ALampThatSwaysChangesNothing()
    {
        var lamp = new SceneObject("lamp").AddComponent<Light>();
        lamp.Kind = LightKind.Point;
        for (var i = 0; i < 20; i++)
        {
            // The lamp sways between heights 0, 0.05 and 0.1, which must not spoil the picture.
            // The whole unit it moves further down must.
            lamp.Transform.Position = new Vector3(0, i % 3 * 0.05f, 11);
            DrawFrame();
        }
        Assert.Equal(["glass"], DrawFrame());

        lamp.Transform.Position += Vector3.UnitX;
        Assert.Contains("sky", DrawFrame());
    }

    [Fact]
    public void ACartThatHaltsJoinsThePicture()
    {
        Run(20);
        for (var i = 0; i < 20; i++) DrawFrame();
        Assert.Equal(["glass"], DrawFrame());

        // The cart is now part of the picture, so moving it means drawing the wall and the sky
        // again too.
        _cart.Transform.Position += Vector3.UnitY;
        Assert.Equal(["cart", "glass", "sky", "wall"], DrawFrame().Order());
    }

    /// <summary>As what monsters leave behind in a fight does all the time.</summary>
    [Fact]
    public void WhateverIsTakenAwayLeavesTheRestOfThePicture()
    {
        for (var i = 0; i < 40; i++) DrawFrame();
        _cart.Enabled = false;
        Assert.Contains("sky", DrawFrame());
        // One frame is enough to renew the picture without the cart; it needs no second wait.
        Assert.Equal(["glass"], DrawFrame());
    }

    /// <summary>
    /// The data is static and has no test at hand, so each change is handed the running test as its
    /// argument.
    /// </summary>
    public static TheoryData<string, Action<StillPictureTests>> Changes => new()
    {
        { "a property of its material", static test => test._wall.SharedMaterial!.Color = new Maths.Color(1, 0, 0, 1) },
        { "the air", static _ => ShaderGlobals.Set("_fogInfo", Vector4.One) },
        { "its shape", static test => test._wall.Mesh!.Changed() },
        { "a lantern beside it", static _ => (new SceneObject("lantern").AddComponent<Light>().Kind, DrawQuality.PixelLights) = (LightKind.Point, 4) },
        { "it is gone", static test => test._wall.Enabled = false },
        { "the quality", static _ => DrawQuality.Index = 1 },
    };

    [Theory, MemberData(nameof(Changes))]
    public void WhateverChangesIsSeenAtOnce(string what, Action<StillPictureTests> change)
    {
        for (var i = 0; i < 20; i++) DrawFrame();
        Assert.Equal(["glass"], DrawFrame());
        change(this);
        // The name of the change is the message shown when the sky is missing.
        Assert.True(DrawFrame().Contains("sky"), what);
    }

    private void Run(int frames)
    {
        for (var i = 0; i < frames; i++)
        {
            _cart.Transform.Position += Vector3.UnitX * 0.01f;
            DrawFrame();
        }
        // Moves the cart once more after the last frame, so that the frame a test draws next also
        // finds it moving.
        _cart.Transform.Position += Vector3.UnitX * 0.01f;
    }
}
