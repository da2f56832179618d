/*
 * Checks how buttons answer the pointer: their scale, locking, repeating while held, double clicks
 * and actions that click again. CanvasHost plays the pointer and runs the frames in which scales
 * and timers move on. The buttons pressed by pointer cover 100 to 200 both ways, so 150 is inside
 * and 600 outside. Clicks are counted in _clicks, mostly through Listen.
 */
using System.Numerics;
using Engine.Tests.UI;
using Engine.UI;

namespace Game.Tests.Controls;

public sealed class ButtonTests : CanvasHost
{
    private int _clicks;

    [Fact]
    public void APressedButtonShrinksFromItsOwnScaleAndComesBackHighlighted()
    {
        var place = Add<Image>(100, 100, 100, 100);
        // With a scale other than 1 the test can tell a factor from a fixed size: pressed, the
        // button has 2 * 0.9 = 1.8.
        place.Transform.LocalScale = new Vector3(2);
        var button = place.Owner.AddComponent<QXButton>();
        PointAt(150, 150);
        Press();
        Frames(10);
        Assert.Equal(1.8f, button.Transform.LocalScale.X, 3);

        // Leaving ends the press, and coming back with the button still held only highlights.
        PointAt(600, 600);
        PointAt(150, 150);
        Frames(10);
        Assert.Equal((false, true), (button.IsPointerPressed, button.IsPointerIn));
        Assert.Equal(2, button.Transform.LocalScale.X, 3);

        Release();
        Press();
        Frames(3);
        // Switched off in the middle of shrinking, the button must have its own scale again at
        // once, with no frame to get there.
        button.Owner.SetActive(false);
        Assert.Equal(2, button.Transform.LocalScale.X);
    }

    [Fact]
    public void ALockedButtonNeitherMovesNorClicks()
    {
        var button = AddButton();
        button.Interactable = false;
        Click(150, 150);
        Frames(3);
        Assert.Equal((0, 1f), (_clicks, button.Transform.LocalScale.X));
    }

    /// <summary>The first repeat comes after 0.3 seconds, the others 0.3 after each other.</summary>
    [Theory]
    [InlineData(5, 1)]
    [InlineData(25, 1)]
    [InlineData(62, 3)]
    public void AHeldButtonRepeatsAndDoesNotClickOnceMoreWhenItIsReleased(int frames, int clicks)
    {
        var place = Add<Image>(100, 100, 100, 100).Owner;
        var repeat = place.AddComponent<QXButtonRepeat>();
        repeat.button = Listen(place.AddComponent<QXButton>());
        repeat.repeatEnabled = true;
        PointAt(150, 150);
        Press();
        // After 5 frames no repeat has come, so the release clicks. After 25 one repeat has come
        // and the release adds none. 62 frames are just over a second, with repeats at 0.3, 0.6
        // and 0.9.
        Frames(frames);
        Release();
        Frames(30);
        Assert.Equal(clicks, _clicks);
    }

    [Fact]
    public void ADoubleClickActsOnceAndALaterOneAgain()
    {
        var button = AddButton();
        button.Owner.AddComponent<ButtonClickWaitController>();
        Click(150, 150);
        Click(150, 150);
        Assert.Equal(1, _clicks);
        // The controller holds back further clicks for a while; after 31 frames that time is over.
        Frames(31);
        Click(150, 150);
        Assert.Equal(2, _clicks);
    }

    [Fact]
    public void AnActionThatClicksItsOwnButtonRunsOnce()
    {
        var button = new CustomButton { button = Add<Image>(0, 0, 9, 9).Owner.AddComponent<QXButton>() };
        button.Set(() => _clicks += 100);
        // Setting an action replaces the one before, so the 100 is not added.
        button.Set(() =>
        {
            _clicks++;
            // Clicks from inside the running action are ignored; otherwise it would call itself
            // without end. The second click from outside counts again.
            for (var i = 0; i < 3; i++) button.button!.OnClick.Invoke();
        });
        button.button!.OnClick.Invoke();
        button.button.OnClick.Invoke();
        Assert.Equal(2, _clicks);
    }

    private QXButton AddButton() => Listen(Add<Image>(100, 100, 100, 100).Owner.AddComponent<QXButton>());

    private QXButton Listen(QXButton button)
    {
        button.OnClick.Add(() => _clicks++);
        return button;
    }
}
