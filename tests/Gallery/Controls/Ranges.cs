/*
 * Builds a page of four controls from templates: a range with two thumbs, a round pad, a
 * confirming bar and a gauge. Values are set in code after each template is added, and the pad
 * reports its changes into a text beside it.
 */
using System.Globalization;
using Engine.UI;
using Gallery.UI;
using Game;

namespace Gallery.Controls;

[Exhibit("range", "A range with two thumbs, a round pad, a bar to confirm, and a gauge with a light on its edge")]
internal static class Ranges
{
    public static void Build(Stage stage)
    {
        var page = new Page(stage);
        var panel = page.Add("Panel", 290, 110, 700, 490);

        page.Write("Heading", "Grades that are searched", 50, 44, 360, panel);
        var range = page.Add("RangeSlider", 60, 84, panel).Owner.GetComponent<QXRangeSlider>()!;
        range._maxLimitValue = 7;
        // The limit is set before Init and the two values after it. The captions below come last,
        // because they are placed by the thumb positions.
        range.Init();
        (range.MinValue, range.MaxValue) = (2, 5);
        for (var i = 0; i < range.ThumbPosition.Count; i++)
        {
            var value = page.Write("Caption", i.ToString(CultureInfo.InvariantCulture), 50 + range.ThumbPosition[i], 124, 20, panel);
            value.Alignment = Alignment.MiddleCenter;
        }

        var aim = page.Write("Heading", "", 480, 44, 180, panel);
        var circle = page.Add("CircleSlider", 484, 90, panel).Owner.GetComponent<UICircleSlider>()!;
        // Assigned before SetValue, so that a change raised by that call already finds the handler
        // and fills the empty text.
        circle.onValueChanged = (length, degree) => aim.Text = string.Create(CultureInfo.InvariantCulture, $"{length:0.0} at {degree:0}°");
        circle.SetValue(new System.Numerics.Vector2(0.5f, 0.5f));

        page.Write("Heading", "Wake the ship", 50, 180, 360, panel);
        page.Add("ConfirmSlider", 60, 220, panel);

        page.Write("Heading", "Oil that is left", 50, 316, 360, panel);
        var gauge = page.Add("BrightGauge", 60, 360, 580, 18, panel).Owner.GetComponent<UIGaugeFx>()!;
        gauge.value = 0.7f;
    }
}
