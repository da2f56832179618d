/*
 * Checks the counter, the number with a limit, and that controls at rest allocate nothing. Each
 * test builds its control from a template, in which a path such as "/S" names a child. Values then
 * come from code, keys, a button or the slider. Frames run before the slider or the text is read,
 * because the control brings them up to date there.
 */
using Engine.UI;

namespace Game.Tests.Controls;

public sealed class CounterTests : ControlHost
{
    [Fact]
    public void ACountStaysInItsLimitsAndTheSliderFollowsWithoutChangingIt()
    {
        var counter = Build("""<o><Rect/><UICountController slider="/S" btnPlus="/P"/><o name="S"><Rect/><Slider/></o><o name="P"><Rect/><Button/></o></o>""")
            .GetComponent<UICountController>()!;
        var slider = counter.GetComponentInChildren<Slider>()!;
        var told = new List<int>();
        counter.OnChangeCount = told.Add;
        (counter.min, counter.max) = (1, 10);
        counter.count = 8;
        Frames(2);
        Assert.Equal((8, 8f), (counter.count, slider.Value));

        // A lower limit pulls the count down with it, and the slider follows.
        counter.max = 5;
        Frames(2);
        Assert.Equal((5, 5f), (counter.count, slider.Value));
        counter.count = 12;
        counter.GetComponentInChildren<Button>()!.OnClick.Invoke();
        slider.Value = 3;
        // Only 8 and 3 are told. The drop to the new limit is silent, 12 is cut to the 5 already
        // there, and the plus button finds the count at its limit.
        Assert.Equal([8, 3], told);
    }

    [Fact]
    public void ACountIsTypedAndGoesNoFartherThanItsLimit()
    {
        var counter = Build("""<o><Rect/><UICountController slider="/S" minCount="1" maxCount="60" count="7"/><o name="S"><Rect size="100 20"/><Image/><Slider/></o></o>""")
            .GetComponent<UICountController>()!;
        Frames(2);
        // The first digit replaces the 7 instead of making 74. Later ones are appended: 4, 42,
        // back to 4, 49, and 499 is held at 60.
        Assert.Equal([4, 42, 4, 49, 60], Array.ConvertAll([Key.Digit4, Key.Digit2, Key.Backspace, Key.Digit9, Key.Digit9], Type));
        // A count set from code begins a new entry, so 3 gives 3 and not 53.
        counter.count = 5;
        Assert.Equal(3, Type(Key.Digit3));

        int Type(Key key)
        {
            // The key goes down for one frame and up for one, so that the same digit twice in a
            // row counts as two strokes.
            Window.Press(key);
            Frames(1);
            Window.Release(key);
            Frames(1);
            return counter.count;
        }
    }

    /// <summary>
    /// Clamping changes the shown number only; the colour still follows the real 1500. The prefix
    /// is written behind the number, and with OverFlow 7 of 9 does not get it. Inverse turns the
    /// test round: 99 of 100 is marked, 100 is not.
    /// </summary>
    [Theory]
    [InlineData("displayType='ValueAndLmitValue' clampLimitValue='true'", 1500, 1000, "1,000 / 1,000", true)]
    [InlineData("displayType='ValueAndLmitValue'", 1500, 1000, "1,500 / 1,000", true)]
    [InlineData("displayType='LimitValue'", 5, 1000, "1,000", false)]
    [InlineData("prefix='+' prefixType='Always'", 1234, 9999, "1,234+", false)]
    [InlineData("prefix='+' prefixType='OverFlow'", 7, 9, "7", false)]
    [InlineData("inverse='true'", 99, 100, "99", true)]
    [InlineData("inverse='true'", 100, 100, "100", false)]
    public void ANumberShowsItsLimit(string settings, long value, long limit, string text, bool isBeyond)
    {
        var number = Build($"<o><Rect/><Label/><UINumberValue txtValue='/' overflowColorType='Red_NotEnoughValue' {settings}/></o>")
            .GetComponent<UINumberValue>()!;
        number.limitValue = limit;
        number.numberValue = value;
        Frames(1);
        Assert.Equal((text, isBeyond), (number.txtValue!.Text, number.txtValue.Color == Const.UIColor.Red_NotEnoughValue));
    }

    [Theory]
    [InlineData("<Image/>")]
    [InlineData("<Image/><QXButton/><ButtonClickWaitController/><QXButtonRepeat/><uPlayTweenAll/>")]
    [InlineData("<Image/><QXToggle/><QXToggleSlider/>")]
    [InlineData("<Image/><UICountController/><RefreshLayout/><FilledImageColorControl/>")]
    [InlineData("<Image/><UIDragComponent/>")]
    [InlineData("<Image/><RectOutsideTouchDownEvent/>")]
    [InlineData("<RichText text='Some words'/><UINumberValue/>")]
    [InlineData("<RichText text='Some words'/><QXTextContentSizeFitter fitterType='Both'/>")]
    [InlineData("<Image/><UISizeSync/><TweensController/><RagePointWidget/><UICircleSlider/>")]
    public void AnUnchangedControlAllocatesNothing(string components)
    {
        Build($"<o><Rect/>{components}</o>");
        // The first second takes in whatever the controls allocate while starting; the next 60
        // frames are measured. One small allocation per frame is enough to fail.
        Frames(60);
        var before = GC.GetAllocatedBytesForCurrentThread();
        Frames(60);
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
    }
}
