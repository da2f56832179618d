/*
 * Drives the slider controls with a simulated pointer or by setting values in code, then reads
 * back the values they settle on. The range slider tests share the markup in Range and get their
 * control from AddRange, which fixes its place so that pointer positions translate into values.
 * The other tests build their own small controls.
 */
using System.Numerics;
using Engine.UI;

namespace Game.Tests.Controls;

public sealed class SliderTests : ControlHost
{
    private const string Range = """
        <o><Rect size="500 40" pivot="0 0.5"/><Image/><QXRangeSlider thumb1="/A" thumb2="/B" guage="/Bar"/>
          <o name="Bar"><Rect size="10 10"/><Image hitTarget="false"/></o>
          <o name="A"><Rect size="20 40"/><Image/></o>
          <o name="B"><Rect size="20 40"/><Image/></o>
        </o>
        """;

    /// <summary>A track from 100 to 600 with the values 0 to 10, its range 2 to 6 at first.</summary>
    [Theory]
    [InlineData(200, 274, 3, 6)] // a little nearer to 3
    [InlineData(200, 275, 3, 6)] // halfway, the lower one counts
    [InlineData(200, 276, 4, 6)]
    [InlineData(200, 550, 6, 9)] // past the other thumb
    [InlineData(400, 9999, 2, 10)]
    public void AThumbSnapsToTheNearestValue(float from, float to, int min, int max)
    {
        // Value v lies at x = 100 + 50v, so the thumbs start at 200 and 400. A release at 275 is
        // 3.5 and gives 3, while 276 is 3.52 and gives 4.
        var slider = AddRange();
        PointAt(from, 300);
        Press();
        PointAt((from + Math.Min(to, 1270)) / 2, 300);
        // The target is capped at 1270, so 9999 ends far right of the track and must give the
        // highest value, 10.
        PointAt(Math.Min(to, 1270), 300);
        Release();
        Assert.Equal((min, max), (slider.MinValue, slider.MaxValue));
    }

    [Theory]
    [InlineData(110, 0, 6)]
    [InlineData(300, 2, 4)] // in the middle of both
    [InlineData(590, 2, 10)]
    public void APressOnTheTrackMovesTheNearerThumb(float x, int min, int max)
    {
        var slider = AddRange();
        // At 300 both thumbs are 100 units away, and the upper one moves, from 6 to 4.
        Click(x, 300);
        Assert.Equal((min, max), (slider.MinValue, slider.MaxValue));
        Assert.ThrowsAny<IndexOutOfRangeException>(() => slider.MaxValue = 11);
    }

    [Fact]
    public void OneValueIsARangeToo()
    {
        var slider = AddRange();
        // Equal limits leave a span of zero. Init applies them, and the 2 and 6 set by AddRange
        // must both become 4.
        slider._minLimitValue = slider._maxLimitValue = 4;
        slider.Init();
        Assert.Equal((4, 4), (slider.MinValue, slider.MaxValue));
    }

    [Theory]
    [InlineData(0, 50, 0.5f, 0)]
    [InlineData(50, 0, 0.5f, 90)]
    [InlineData(0, -50, 0.5f, 180)]
    [InlineData(-300, 0, 1, 270)]
    public void ARoundPadTellsDistanceAndAngle(float x, float y, float length, float degree)
    {
        var pad = Build("""<o><Rect size="200 200"/><Image/><UICircleSlider thumbTransform="/T"/><o name="T"><Rect size="20 20"/></o></o>""")
            .GetComponent<UICircleSlider>()!;
        PointAt(640, 360);
        Press();
        PointAt(640 + x, 360 + y);
        // This tiny extra move stays within the tolerances below. The pad's radius is 100, so 50
        // units give length 0.5, and 300 units are held at 1. Degrees run clockwise from the top.
        PointAt(640 + x, 360 + y + 0.01f);
        Release();
        Assert.Equal(length, pad.Length, 0.01);
        Assert.Equal(degree, pad.Degree, 0.1);
    }

    [Theory]
    [InlineData(0.99f, 0)]
    [InlineData(1, 1)]
    public void ASliderThatConfirmsFallsBackUnlessItWasPulledAllTheWay(float pulled, float left)
    {
        var slider = Add<Image>(0, 0, 100, 100).Owner.AddComponent<UICustomSlider>();
        slider.Value = pulled;
        slider.OnPointerUp(new PointerEvent());
        Assert.Equal(left, slider.Value);
    }

    [Fact]
    public void AFieldAndItsSliderFollowEachOtherWhileAFractionIsTyped()
    {
        Root.Owner.AddComponent<InputFieldSlider>();
        var slider = Add<Image>(0, 0, 100, 100).Owner.AddComponent<Slider>();
        var field = Add<Image>(0, 0, 100, 100).Owner.AddComponent<InputField>();
        slider.Max = 10;
        Frames(2);

        field.Text = "1.";
        // The text must stay "1." although its value is 1, or nobody could type on to "1.5".
        Assert.Equal(("1.", 1f), (field.Text, slider.Value));
        field.Text = "50";
        Assert.Equal(("10", 10f), (field.Text, slider.Value));
        // A text that is no number lasts only until the slider moves and writes its own value.
        field.Text = "x";
        slider.Value = 2.5f;
        Assert.Equal("2.5", field.Text);
    }

    private QXRangeSlider AddRange()
    {
        var slider = Build(Range).GetComponent<QXRangeSlider>()!;
        // With both anchors at the corner and the pivot at the left edge, the track starts exactly
        // at x = 100.
        slider.Rect.SetAnchors(Vector2.Zero, Vector2.Zero);
        slider.Rect.AnchoredPosition = new Vector2(100, 300);
        (slider.MinValue, slider.MaxValue) = (2, 6);
        return slider;
    }
}
