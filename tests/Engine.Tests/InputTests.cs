/*
 * Feeds presses and mouse positions into a NullWindow and checks what Input reports one frame
 * later. Each press or release is made between frames and becomes visible only through a tick,
 * which Next and NextEscape run before they read. The order of window calls and reads is therefore
 * the very thing under test.
 */
using System.Numerics;
using Engine.Backend.Null;

namespace Engine.Tests;

public sealed class InputTests : HeadlessHost
{
    private NullWindow Window => (NullWindow)Host.Settings.Window;

    [Fact]
    public void TheLeftButtonIsAFingerThatEndsForOneFrame()
    {
        Window.MousePosition = new Vector2(100, 20);
        Window.Press(MouseButton.Left);
        // Touch positions count from the bottom while the mouse counts from the top: 20 becomes
        // 700 and 25 becomes 695, both adding up to 720.
        Assert.Equal((TouchPhase.Began, new Vector2(100, 700)), Next());
        Assert.Equal((TouchPhase.Stationary, new Vector2(100, 700)), Next());
        Window.MousePosition = new Vector2(110, 25);
        Assert.Equal((TouchPhase.Moved, new Vector2(110, 695)), Next());
        // Five down for the mouse is minus five for the touch, as the vertical axis is turned over
        // here too.
        Assert.Equal(new Vector2(10, -5), Input.GetTouch(0).Delta);
        Window.Release(MouseButton.Left);
        Assert.Equal((TouchPhase.Ended, new Vector2(110, 695)), Next());
        Assert.Null(Next());
        Window.Press(MouseButton.Right);
        Assert.Null(Next());
        Assert.True(Input.Held(MouseButton.Right));
    }

    [Fact]
    public void AClickWithinOneFrameSpansTwo()
    {
        Window.Press(MouseButton.Left);
        Window.Release(MouseButton.Left);
        // Both events came before this frame, yet the end is held back to the next one, so a quick
        // click is not lost.
        Assert.Equal(TouchPhase.Began, Next()?.Phase);
        Assert.Equal(TouchPhase.Ended, Next()?.Phase);
        Assert.Null(Next());
    }

    [Fact]
    public void AKeyLetGoAndPressedAnewBetweenTwoFramesIsSeenTwice()
    {
        Window.Press(Key.Escape);
        Assert.Equal((true, false), NextEscape());
        Assert.Equal((false, false), NextEscape());
        Window.Release(Key.Escape);
        Window.Press(Key.Escape);
        // The release is told first and the new press a frame later; told together, they would
        // give (true, true) here.
        Assert.Equal((false, true), NextEscape());
        Assert.Equal((true, false), NextEscape());

        (bool Down, bool Up) NextEscape()
        {
            Frames(1);
            return (Input.WentDown(Key.Escape), Input.WentUp(Key.Escape));
        }
    }

    [Fact]
    public void NamedButtonsAndAxesRestWhileThePlayerWrites()
    {
        Window.Press(Key.Digit3);
        Window.Press(Key.Left);
        Window.Press(Key.W);
        Frames(1);
        Assert.True(Input.WentDown("Skill2"));
        Assert.Equal((-1, 1), (Input.GetAxis("Horizontal"), Input.GetAxis("Vertical")));

        Input.Writing = true;
        Frames(1);
        // Writing lets go of the named button although its key is still down, which the raw query
        // at the end confirms.
        Assert.True(Input.WentUp("Skill2"));
        Assert.Equal((0, 0), (Input.GetAxis("Horizontal"), Input.GetAxis("Vertical")));
        Assert.True(Input.Held(Key.Digit3));
    }

    /// <summary>
    /// Runs a frame before reading, so every call moves time on; null means that no touch is left.
    /// </summary>
    private (TouchPhase Phase, Vector2 Position)? Next()
    {
        Frames(1);
        return Input.TouchCount == 0 ? null : (Input.GetTouch(0).Phase, Input.GetTouch(0).Position);
    }
}
