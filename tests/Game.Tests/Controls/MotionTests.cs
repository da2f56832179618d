/*
 * Checks things that move or follow the pointer: tweens, a layout, zooming, and a panel closed by
 * a touch outside it. Controls come from templates or, for the panel, from AddHiddenPanel. The
 * tests start a movement, run some frames and look at the state in between and at the end. The
 * frame counts fit sixty frames a second.
 */
using System.Numerics;
using Engine.UI;

namespace Game.Tests.Controls;

public sealed class MotionTests : ControlHost
{
    [Fact]
    public void TweensOfAGroupBeginOneAfterTheOtherEachTimeTheyArePlayed()
    {
        var group = Build("""
            <o><Rect/><uPlayTweenAll useDelayTween="true" delayTweenInterval="0.5" isTrigger="false"/>
              <o><Rect/><uTweenWidth duration="0.1" from="1" to="2" enabled="false"/></o>
              <o><Rect/><uTweenWidth duration="0.1" from="1" to="2" enabled="false"/></o>
            </o>
            """).GetComponent<uPlayTweenAll>()!;
        var tweens = group.tweenTargets.Cast<uTweenWidth>().ToArray();
        for (var i = 0; i < 2; i++)
        {
            group.Play();
            Frames(15);
            // After 15 frames the first tween is done and the second still waits out its 0.5
            // seconds. It keeps the width it had: 100 at first, 2 in the second round, so waiting
            // does not set it back to its beginning.
            Assert.Equal((2f, i == 0 ? 100f : 2f), (tweens[0].width, tweens[1].width));
            Frames(30);
            Assert.Equal(2, tweens[1].width);
        }
    }

    [Fact]
    public void AnObjectHidesAfterItsTweensAndShowingItInBetweenKeepsIt()
    {
        var controller = Build("""<o><Rect/><TweensController reversePlayOnStart="false"/><uTweenWidth duration="0.2"/></o>""")
            .GetComponent<TweensController>()!;
        Frames(1);
        controller.Show(false);
        Frames(6);
        // Six frames are half of the 0.2 seconds, so hiding is broken off midway. The 30 frames
        // after it give a forgotten hiding time to strike.
        controller.Show(true);
        Frames(30);
        Assert.True(controller.Owner.Active);

        controller.Show(false);
        Frames(6);
        Assert.True(controller.Owner.Active);
        // With these, 16 frames have passed since hiding began, more than the 12 the tween takes.
        Frames(10);
        Assert.False(controller.Owner.Active);
    }

    [Fact]
    public void AFadeKeepsTheShareOfWhatWasTransparentAlready()
    {
        var fade = Build("""<o><Rect/><Image color="#FFFFFF80"/><uTweenAlphaNew includeChilds="false" enabled="false"/></o>""").GetComponent<uTweenAlphaNew>()!;
        fade.alpha = 0.5f;
        // 80 is 128 of 255, about 0.5, and the fade halves it. The picture's own share must
        // survive, or the result would be 0.5.
        Assert.Equal(0.25f, fade.GetComponent<Image>()!.Color.A, 0.01);
    }

    [Fact]
    public void ALineOfChildrenStartsAtItsPaddingAndMeasuresGrowingOnesByTheirEnd()
    {
        var line = Build("""
            <o><Rect size="400 100"/><QXGridLayout spacing="5 0"/>
              <o><Rect size="100 40"/></o><o><Rect size="100 40"/></o><o active="false"><Rect size="100 40"/></o><o><Rect size="100 40"/></o>
            </o>
            """).GetComponent<QXGridLayout>()!;
        line.padding = new Padding(10, 0, 0, 0);
        line.Sorting();
        // Positions are centres: 10 padding + 50 gives 60, and each further child adds 100 + 5.
        // The hidden child takes no room.
        Assert.Equal([new(60, -20), new(165, -20), new(270, -20)], Places());

        // The first child now starts at width 0 and grows to 60. Its final width counts: 10 + 30 =
        // 40, then 10 + 60 + 5 + 50 = 125, so the others need not move while it grows.
        uTweenRectSize.Begin(line.Transform.GetChild(0).Owner, 1, new Vector2(0, 40), new Vector2(60, 40));
        line.Sorting();
        Assert.Equal([new(40, -20), new(125, -20), new(230, -20)], Places());

        Vector2[] Places() => [.. line.Transform.Children.ToArray().Where(child => child.Owner.Active).Select(child => ((Rect)child).AnchoredPosition)];
    }

    /// <summary>Two fingers, of which the second moves by so much.</summary>
    [Theory]
    [InlineData(10, 0.02f)]
    [InlineData(-10, 0)]
    public void FingersThatMoveApartZoom(float secondMoves, float zoom)
    {
        var first = new UIDragComponent.DragInfo(new(100, 0), new(90, 0), new(-10, 0));
        var second = new UIDragComponent.DragInfo(new(200, 0), new(200 + secondMoves, 0), new(secondMoves, 0));
        // The fingers were 100 apart. With 10 they end at 90 and 210, which is 120 apart, and
        // zoom; with -10 both went left alike, the distance stays and so does the zoom.
        Assert.Equal(zoom, UIDragComponent.ZoomOf(first, second, 500), 0.0001);
    }

    [Fact]
    public void ATouchOutsideClosesButNotTheOneThatOpened()
    {
        var closed = 0;
        var button = Add<Image>(0, 0, 50, 50);
        var panel = AddHiddenPanel(() => closed++);
        button.Owner.AddComponent<PointerTrigger>().Add(PointerKind.Down, _ => panel.Owner.SetActive(true));

        // This touch lies outside the panel, but it is the one that opens it and must not close
        // it. The next one is inside.
        Click(20, 20);
        Click(350, 350);
        Assert.Equal(0, closed);
        Click(700, 20);
        Assert.Equal(1, closed);

        // No touch opens it this time.
        panel.Owner.SetActive(false);
        Frames(1);
        panel.Owner.SetActive(true);
        // The panel is open already, so the same button opens nothing now and the touch counts as
        // one outside.
        Click(20, 20);
        Assert.Equal(2, closed);
    }

    /// <summary>A key may open the panel while the player strikes or turns the view, also in the very frame in which the mouse button goes down or up.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void ATouchThatHasNotOpenedThePanelDoesNotKeepItOpen(int framesHeld)
    {
        var closed = 0;
        Add<Image>(0, 0, 50, 50);
        var panel = AddHiddenPanel(() => closed++);
        PointAt(20, 20);
        Press();
        // With 0 the panel opens in the very frame of the press, with 1 while the button is held.
        Frames(framesHeld);
        panel.Owner.SetActive(true);
        Frames(1);
        Release();
        Assert.Equal(0, closed);
        // The earlier press and its release do not close the panel, but they must not be taken for
        // its opening touch either: the first new click outside closes it.
        Click(20, 20);
        Assert.Equal(1, closed);
    }

    private Image AddHiddenPanel(Action onFinished)
    {
        var panel = Add<Image>(300, 300, 100, 100);
        // The panel is hidden before the component is added, so its bound and its action are in
        // place when it first becomes active.
        panel.Owner.SetActive(false);
        var outside = panel.Owner.AddComponent<RectOutsideTouchDownEvent>();
        outside.rectBound = panel.Rect;
        outside.onFinished.Add(onFinished);
        return panel;
    }
}
