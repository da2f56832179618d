/*
 * Checks when a slider reports its value and how the pointer sets it. The first test works on
 * properties alone and collects what OnValueChanged tells, and the second presses and drags on a
 * track 300 wide.
 */
using Engine.UI;

namespace Engine.Tests.UI;

public sealed class SliderTests : CanvasHost
{
    [Fact]
    public void ValuesAreToldOnlyWhenTheyChangeAlsoByNewLimits()
    {
        var slider = Add<Slider>(0, 0, 100, 20);
        var heard = new List<float>();
        // The handler writes the value back, so a slider that reported unchanged values would call
        // it again and again.
        slider.OnValueChanged.Add(value =>
        {
            heard.Add(value);
            slider.Value = value;
        });
        slider.Max = 10;
        slider.Whole = true;
        // Rounds to 7 and is told. The same 7 is not told again, a maximum of 5 pulls it to 5,
        // raising the maximum changes nothing, 3 is set silently, and a minimum of 4 lifts it to
        // 4.
        slider.Value = 7.4f;
        slider.Value = 7;
        slider.Max = 5;
        slider.Max = 20;
        slider.SetSilently(3);
        slider.Min = 4;
        Assert.Equal([7, 5, 4], heard);
    }

    [Theory]
    [InlineData(SliderDirection.Right, 175, 0.25f)]
    [InlineData(SliderDirection.Left, 175, 0.75f)]
    public void APressOnTheTrackSetsTheValueAndDraggingMovesIt(SliderDirection direction, float x, float value)
    {
        var slider = Add<Image>(100, 100, 300, 20).Owner.AddComponent<Slider>();
        slider.Direction = direction;
        slider.Fill = slider.Rect.Add<Image>("Fill").Rect;
        // The track begins at 100, so 175 is 75 / 300 = 0.25 of the way, or 0.75 when counted from
        // the right.
        PointAt(x, 110);
        Press();
        Assert.Equal(value, slider.Value, 3);
        // Beyond the right end and well above the track: the drag goes on outside the slider, and
        // the value stops at its limit. The locked slider must then keep that limit when clicked.
        PointAt(400 + 50, 300);
        Assert.Equal(direction == SliderDirection.Right ? 1 : 0, slider.Value);
        Release();
        slider.Interactable = false;
        Click(x, 110);
        Assert.NotEqual(value, slider.Value, 3);
    }
}
