/*
 * Turns a strip of three pages, each 300 units wide, by button and by drag, and reads the outcome
 * from the x offset of the scrolled content. The constructor builds the strip and hands it the two
 * buttons. Initialize is left to the tests, which start on page 1, the middle one, at offset 0.
 */
using Engine.UI;

namespace Game.Tests.Controls;

public sealed class PageTurningTests : ControlHost
{
    private readonly ScrollSnapRect _pages;

    public PageTurningTests()
    {
        var view = Build("""
            <o><Rect size="300 200"/><Image/><ScrollView content="/C" horizontal="true" vertical="false"/><ScrollSnapRect/>
              <o name="C"><Rect size="300 200"/><o><Rect size="300 200"/></o><o><Rect size="300 200"/></o><o><Rect size="300 200"/></o></o>
              <o name="Back"><Rect/><Button/></o><o name="Next"><Rect/><Button/></o>
            </o>
            """);
        _pages = view.GetComponent<ScrollSnapRect>()!;
        (_pages.prevButton, _pages.nextButton) = (view.Find("Back")!.Owner, view.Find("Next")!.Owner);
    }

    private float Scrolled => _pages.GetComponent<ScrollView>()!.Content.AnchoredPosition.X;

    [Fact]
    public void ButtonsTurnThePagesAndStopAtTheEnds()
    {
        _pages.Initialize(1);
        Assert.Equal((0, true, true), (Scrolled, IsOpen(_pages.prevButton!), IsOpen(_pages.nextButton!)));
        // The second round presses next on the last page, so the offset must stay at -300 instead
        // of reaching -600.
        for (var i = 0; i < 2; i++)
        {
            _pages.nextButton!.GetComponent<Button>()!.OnClick.Invoke();
            Frames(120);
            Assert.Equal((-300, true, false), (Scrolled, IsOpen(_pages.prevButton!), IsOpen(_pages.nextButton!)));
        }
    }

    /// <summary>A quick drag turns the page although less than half of it was seen; a slow one needs more than half.</summary>
    [Theory]
    [InlineData(6, -140, -300)]
    [InlineData(40, -120, 0)]
    [InlineData(40, -170, -300)]
    public void ADragTurnsThePageWhenItIsQuickOrLong(int frames, int way, int expected)
    {
        _pages.Initialize(1);
        PointAt(640, 360);
        Press();
        // The way is cut into equal steps: -140 in 6 is about 23 units a step, -120 in 40 only 3.
        for (var i = 1; i <= frames; i++) PointAt(640 + (float)way * i / frames, 360);
        Release();
        Frames(200);
        Assert.Equal(expected, Scrolled);
    }

    private static bool IsOpen(SceneObject button) => button.GetComponent<Button>()!.Interactable;
}
