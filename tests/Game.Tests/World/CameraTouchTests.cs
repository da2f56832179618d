/*
 * Plays mouse input to the camera's touch control and checks what it makes of it: a tap, a turn or
 * nothing. The null window stands for the mouse, so a button or position set there is noticed only
 * when a frame runs. The shared stick lies on no canvas and gets its pointer events by direct
 * calls, while the last test builds a real page with a hit tester.
 */
using System.Numerics;
using Engine.Backend.Null;
using Engine.UI;

namespace Game.Tests.World;

public sealed class CameraTouchTests : GameHost
{
    private readonly CameraTouchControl _stick;
    private readonly List<Vector2> _taps = [];

    public CameraTouchTests()
    {
        _stick = new SceneObject("Stick").AddComponent<CameraTouchControl>();
        // Taps are collected here, so a test can count them after the release.
        _stick.cameraTouch.onClickEvent += _taps.Add;
        Frames(2);
    }

    private NullWindow Window => (NullWindow)Host.Settings.Window;

    [Theory]
    [InlineData(4, 15, 1)]
    [InlineData(6, 15, 0)]
    [InlineData(0, 30, 0)]
    public void A_short_press_that_stays_in_place_is_a_tap(int pixels, int frames, int taps)
    {
        Press(MouseButton.Left, new Vector2(100, 100));
        // Four pixels within 15 frames still make a tap; six pixels, or 30 frames without moving,
        // do not.
        Window.MousePosition += new Vector2(pixels, 0);
        Frames(frames);
        Window.Release(MouseButton.Left);
        Frames(2);
        Assert.Equal(taps, _taps.Count);
        Assert.False(_stick.cameraTouch.OnTouch);
    }

    [Fact]
    public void The_right_button_turns_until_it_is_released()
    {
        // There is no canvas to report that the mouse is over the stick, so it is told directly.
        _stick.OnPointerEnter(new Engine.UI.PointerEvent());
        Press(MouseButton.Right, new Vector2(100, 100));
        Assert.True(_stick.cameraTouch.OnTouch);
        Window.MousePosition += new Vector2(30, 0);
        Frames(1);
        Assert.Equal(new Vector2(30, 0), _stick.cameraTouch.FirstTouchDelta);
        // Who clicks on somebody meanwhile does not pinch.
        _stick.cameraTouch.OnPointerDown(Input.MousePosition);
        Assert.False(_stick.cameraTouch.IsSecondTouch);
        Frames(1);
        // The delta belongs to a single frame and falls to zero when the mouse rests, though the
        // button is still held.
        Assert.Equal(Vector2.Zero, _stick.cameraTouch.FirstTouchDelta);
        Window.Release(MouseButton.Right);
        Frames(1);
        Assert.False(_stick.cameraTouch.OnTouch);
    }

    /// <summary>A film switches the stick off, and nobody tells it what the mouse does meanwhile.</summary>
    [Fact]
    public void After_a_film_it_knows_of_the_mouse_over_it_and_of_no_finger_from_before()
    {
        // Outside the page, so that the stick is not hovered before it is switched off.
        Window.MousePosition = new Vector2(-100);
        var page = new SceneObject("Page").AddComponent<Canvas>();
        page.Owner.AddComponent<HitTester>();
        var world = page.Rect.Add<Image>("World");
        world.Rect.Stretch();
        var stick = world.Owner.AddComponent<CameraTouchControl>();
        Frames(2);
        stick.Enabled = false;
        Window.MousePosition = new Vector2(100, 100);
        Frames(2);
        stick.Enabled = true;
        // Checked without a frame in between: enabling must itself find out that the mouse is
        // already over the stick.
        Assert.True(stick.IsHovered);

        Window.Press(MouseButton.Left);
        Frames(1);
        Assert.True(stick.cameraTouch.OnTouch);
        stick.Enabled = false;
        // Disabling drops the touch at once, since the release may come while nobody listens.
        Assert.False(stick.cameraTouch.OnTouch);
    }

    /// <summary>Presses where the stick is; only the left button comes as a pointer event.</summary>
    private void Press(MouseButton button, Vector2 place)
    {
        Window.MousePosition = place;
        // The mouse arrives a frame before the button goes down, so that the way there is not
        // taken for dragging.
        Frames(1);
        if (button == MouseButton.Left) _stick.cameraTouch.OnPointerDown(Input.MousePosition);
        Window.Press(button);
        Frames(1);
    }
}
