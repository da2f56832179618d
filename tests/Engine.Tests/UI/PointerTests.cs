/*
 * Checks how pointer events find their targets and which handlers hear them, from hits and clicks
 * to drags. PointAt, Press, Release and Click play the player's hand, and the handlers made by
 * Listen and AddButton write into _heard, whose order the tests compare. HitsAt asks the pointer
 * directly what lies at a point. Frames between clicks matter, since a click soon after another
 * may be ignored.
 */
using System.Numerics;
using Engine.UI;

namespace Engine.Tests.UI;

public sealed class PointerTests : CanvasHost
{
    /// <summary>
    /// Shared by the handlers of one test. Some tests clear it midway to look only at what follows.
    /// </summary>
    private readonly List<string> _heard = [];

    [Fact]
    public void AClickReachesEveryHandlerOfAnObjectInTheOrderOfItsComponents()
    {
        // The second Listen adds another trigger to the same object, so both are reached in turn
        // for one kind of event before the next kind begins.
        var first = Listen(Add<Image>(100, 100, 100, 100), "a");
        Listen(first, "b");

        Click(150, 150);
        PointAt(500, 500);

        Assert.Equal(["a enter", "b enter", "a down", "b down", "a up", "b up", "a click", "b click", "a exit", "b exit"], _heard);
    }

    /// <summary>Keys would press what still waits to slide in, through the window that the player sees.</summary>
    [Theory]
    [InlineData(100, true)]
    [InlineData(-300, false)]
    [InlineData(5000, false)]
    public void AButtonBesideThePictureIsNotInReach(float y, bool isInReach) =>
        Assert.Equal(isInReach, Add<Image>(100, y, 100, 100).Owner.AddComponent<Button>().IsInReach);

    [Fact]
    public void ALockedButtonDoesNotClickAndDoesNotStopTheOthers()
    {
        var clicks = 0;
        var button = Add<Image>(100, 100, 100, 100).Owner.AddComponent<Button>();
        button.OnClick.Add(() => clicks++);
        Listen(button, "beside");
        Click(150, 150);
        Assert.Equal(1, clicks);

        // A locked button takes no click itself, but the trigger on the same object still hears
        // it. Below, a group on the root locks the button although its own Interactable is true
        // again.
        button.Interactable = false;
        _heard.Clear();
        Click(150, 150);
        Assert.Equal(1, clicks);
        Assert.Contains("beside click", _heard);

        button.Interactable = true;
        var group = Root.Owner.AddComponent<CanvasGroup>();
        group.Interactable = false;
        Click(150, 150);
        Assert.Equal(1, clicks);
    }

    [Fact]
    public void WhatLiesUnderAButtonThatIsDrawnAboveAllHearsNothing()
    {
        Listen(Add<Image>(100, 100, 100, 100), "a");
        // This rectangle is measured from the top of the screen. Its 500 to 700 are 20 to 220 from
        // the bottom at a height of 720, which covers the image and the click at 150.
        Gui.Draws += static () => Gui.Button(new(100, 500, 100, 200), "above");
        PointAt(500, 500);
        Click(150, 150);
        Assert.Empty(_heard);
    }

    [Fact]
    public void ReleasingElsewhereGivesThePressedObjectItsUpButNoClick()
    {
        Listen(Add<Image>(100, 100, 100, 100), "a");
        PointAt(150, 150);
        Press();
        // Moving off comes before the list is cleared, so the exit is not part of what is
        // compared, only what the release itself brings.
        PointAt(400, 400);
        _heard.Clear();
        Release();
        Assert.Equal(["a up"], _heard);
    }

    /// <summary>
    /// Here the object moves and the pointer does not. Unlike a pointer that leaves before the
    /// release, this still counts as a click.
    /// </summary>
    [Fact]
    public void AButtonThatSlidesAwayFromAStillPointerIsClicked()
    {
        var button = Add<Image>(100, 100, 100, 100);
        Listen(button, "a");
        PointAt(150, 150);
        Press();
        button.Rect.AnchoredPosition += new Vector2(0, 300);
        Release();
        Assert.Contains("a click", _heard);
    }

    /// <summary>
    /// Both buttons share one place, and the later one lies on top while it is active. The first
    /// click brings it up, the second would close it at once and is dropped, and the third is heard
    /// because it meets a button that was there before.
    /// </summary>
    [Fact]
    public void TheSecondOfTwoQuickClicksIsNotMeantForWhatTheFirstHasBroughtUp()
    {
        var (buy, result) = (AddButton(0, "buy"), AddButton(0, "close"));
        AddButton(300, "beside");
        buy.OnClick.Add(() => result.Owner.SetActive(true));
        result.OnClick.Add(() => result.Owner.SetActive(false));
        result.Owner.SetActive(false);
        Click(50, 50);
        Click(50, 50);
        Click(350, 50);
        Assert.Equal(["buy", "beside"], _heard);

        // Nor for what lies below a window that it has closed.
        Frames(30);
        // Close is heard and uncovers buy, so the next quick click would land on buy and is
        // dropped in the same way.
        Click(50, 50);
        Click(50, 50);
        Assert.Equal(["buy", "beside", "close"], _heard);
        Frames(30);
        Click(50, 50);
        Assert.Equal("buy", _heard[^1]);
    }

    /// <summary>
    /// Two quick clicks on a button that stays in place both count. Once a handler calls
    /// SettleClick, only the first of a quick pair is heard, until 30 frames have passed: 2, then
    /// 3, then 4 entries.
    /// </summary>
    [Fact]
    public void AButtonHearsTwoQuickClicksUnlessTheFirstIsSettled()
    {
        var accept = AddButton(0, "accept");
        Click(50, 50);
        Click(50, 50);
        Assert.Equal(2, _heard.Count);
        Frames(30);
        accept.OnClick.Add(Host.Pointer.SettleClick);
        Click(50, 50);
        Click(50, 50);
        Assert.Equal(3, _heard.Count);
        Frames(30);
        Click(50, 50);
        Assert.Equal(4, _heard.Count);
    }

    /// <summary>He puts each result away to press what lies below it.</summary>
    [Fact]
    public void WhoeverClicksOnAndOnMeansEachClick()
    {
        var (claim, result) = (AddButton(0, "claim"), AddButton(0, "close"));
        claim.OnClick.Add(() => result.Owner.SetActive(true));
        result.OnClick.Add(() => result.Owner.SetActive(false));
        result.Owner.SetActive(false);
        // Unlike a quick pair, these clicks are eight frames apart and go on. Five clicks leave
        // four entries, so just one is dropped although the window opens and closes under the
        // pointer.
        for (var i = 0; i < 5; i++)
        {
            Click(50, 50);
            Frames(8);
        }
        Assert.Equal(["claim", "close", "claim", "close"], _heard);
    }

    [Fact]
    public void AHandlerMayTakeTheClickFromThoseAfterIt()
    {
        // The trigger must be added before the reader, because components are called in order.
        // Both get the same event, so the reader sees the flag that the trigger has cleared.
        var trigger = Add<Image>(0, 0, 100, 100).Owner.AddComponent<PointerTrigger>();
        var button = trigger.Owner.AddComponent<ClickReader>();
        trigger.Add(PointerKind.Click, pointer => pointer.MayClick = false);
        Click(50, 50);
        Assert.False(button.MayClick);
    }

    [Fact]
    public void DraggingWhatLiesAroundCancelsTheClickBelow()
    {
        var list = Listen(Add<Image>(0, 0, 400, 400), "list", PointerKind.BeginDrag, PointerKind.Drag, PointerKind.EndDrag);
        Listen(Add<Image>(50, 50, 100, 100, list.Rect), "item");
        PointAt(100, 100);
        Press();
        // A move of 4 is still too small for a drag. The next one, of 60, starts it: the list
        // hears begindrag and the pressed item gets its up before the first drag.
        PointAt(104, 100);
        PointAt(100, 160);
        PointAt(100, 170);
        // The pointer returns onto the item before the release, and still no item click may
        // follow, because a drag has begun.
        PointAt(100, 100);
        _heard.RemoveAll(entry => entry.EndsWith("enter") || entry.EndsWith("exit"));
        Release();
        Assert.Equal(["item down", "list begindrag", "item up", "list drag", "list drag", "list drag", "list enddrag"], _heard);
    }

    /// <summary>
    /// Both outer objects handle nothing but the end of a drag, and their children only clicks. The
    /// drag must still pass from the child to the parent, and its end must replace the child's
    /// click.
    /// </summary>
    [Fact]
    public void WhoListensToAPartOfADragIsDraggedToo()
    {
        var pages = Add<SwipeReader>(0, 0, 400, 400);
        var trigger = Listen(Add<Image>(400, 0, 400, 400), "trigger", PointerKind.EndDrag);
        Listen(Add<Image>(0, 0, 400, 400, pages.Rect), "page", PointerKind.Click);
        Listen(Add<Image>(0, 0, 400, 400, trigger.Rect), "other page", PointerKind.Click);
        // Runs twice, at 200 within the first object and at 600 within the second, each time
        // dragging 100 to the left.
        for (var place = 200; place < 800; place += 400)
        {
            PointAt(place, 100);
            Press();
            PointAt(place - 100, 100);
            Release();
        }
        Assert.Equal(1, pages.Swipes);
        Assert.Equal(["trigger enddrag"], _heard);
    }

    [Fact]
    public void TheTopmostVisibleTargetIsHit()
    {
        var low = Add<Image>(100, 100, 100, 100);
        var high = Add<Image>(150, 100, 100, 100);
        Assert.Equal([high.Owner, low.Owner], HitsAt(175, 150));

        // A fully transparent image can still be hit. Only HitTarget, or a group with BlocksHits
        // off, takes an object out.
        high.Color = high.Color.WithAlpha(0);
        Assert.Equal(high.Owner, HitsAt(175, 150)[0]);
        high.HitTarget = false;
        Assert.Equal([low.Owner], HitsAt(175, 150));
        high.HitTarget = true;
        high.Rect.SetAsFirstSibling();
        Assert.Equal([low.Owner, high.Owner], HitsAt(175, 150));
        low.Owner.AddComponent<CanvasGroup>().BlocksHits = false;
        Assert.Equal([high.Owner], HitsAt(175, 150));
        // The turn is about the lower left corner at 150, 100. The point 225, 110 was inside the
        // upright square, but the turned one has its lower edge rising at 45 degrees and passes
        // above it.
        high.Rect.LocalEulerAngles = new Vector3(0, 0, 45);
        Assert.Empty(HitsAt(225, 110));
    }

    [Fact]
    public void AMaskKeepsTapsInsideAndACutOutLetsThemThrough()
    {
        var mask = Add<Image>(100, 100, 100, 100);
        // A radius of 50 makes the square of 100 a circle around 150, 150. The point 103, 103 is
        // about 66 from that centre and so outside, though within the square. At 250 the child
        // reaches beyond the mask, and no hit may come from there.
        mask.Owner.AddComponent<Mask>().Radius = 50;
        var inside = Add<Image>(0, 0, 300, 300, mask.Rect);
        mask.HitTarget = false;
        Assert.Equal([inside.Owner], HitsAt(150, 150));
        Assert.Empty(HitsAt(103, 103));
        Assert.Empty(HitsAt(250, 150));

        var cover = Add<CutOut>(0, 0, 1280, 720);
        cover.Target = inside.Rect;
        // The child now covers 100 to 160 in both directions. The cover lets 150, 150 through to
        // it and takes the hit at 250, 150 itself.
        inside.Rect.SizeDelta = new Vector2(60, 60);
        Assert.Equal([inside.Owner], HitsAt(150, 150));
        Assert.Equal([cover.Owner], HitsAt(250, 150));
    }

    /// <summary>
    /// Hits come with the topmost object first, which the tests rely on when they compare order.
    /// </summary>
    private List<SceneObject> HitsAt(float x, float y)
    {
        var hits = new List<SceneObject>();
        Host.Pointer.FindHits(new Vector2(x, y), hits);
        return hits;
    }

    private Button AddButton(float x, string name)
    {
        var button = Add<Image>(x, 0, 100, 100).Owner.AddComponent<Button>();
        button.OnClick.Add(() => _heard.Add(name));
        return button;
    }

    /// <summary>
    /// Each call adds a trigger of its own, so an object can have several, called in the order of
    /// these calls. Without kinds it listens to the five that make up a click, not to drags.
    /// Entries read like "a down".
    /// </summary>
    private PointerTrigger Listen(UIComponent on, string name, params PointerKind[] kinds)
    {
        if (kinds.Length == 0) kinds = [PointerKind.Enter, PointerKind.Exit, PointerKind.Down, PointerKind.Up, PointerKind.Click];
        var trigger = on.Owner.AddComponent<PointerTrigger>();
        foreach (var kind in kinds) trigger.Add(kind, _ => _heard.Add($"{name} {kind.ToString().ToLowerInvariant()}"));
        return trigger;
    }

    /// <summary>
    /// Implements the end of a drag and no other part of it, so it shows that a drag finds such a
    /// component as well.
    /// </summary>
    private sealed class SwipeReader : UIComponent, IEndDrag
    {
        public int Swipes { get; private set; }

        public void OnEndDrag(PointerEvent pointer) => Swipes++;
    }

    private sealed class ClickReader : UIComponent, IPointerClick
    {
        /// <summary>
        /// Starts as true, so a click that never arrives fails the test just as an unchanged flag
        /// would.
        /// </summary>
        public bool MayClick { get; private set; } = true;

        public void OnPointerClick(PointerEvent pointer) => MayClick = pointer.MayClick;
    }
}
