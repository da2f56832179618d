/*
 * Pairs two sliders with a gauge and a number each, which one handler per slider keeps in step.
 * The handler is added before the range and the share are set, so it is in place for those first
 * changes too.
 */
using System.Globalization;
using Engine.UI;

namespace Gallery.UI;

[Exhibit("slider", "Sliders that fill a gauge, by share and in whole steps")]
internal static class Sliders
{
    public static void Build(Stage stage)
    {
        var page = new Page(stage);
        var panel = page.Add("Panel", 340, 160, 600, 400);
        page.Write("Heading", "Brightness of the lamps", 40, 44, 520, panel);
        for (var i = 0; i < 2; i++)
        {
            var gauge = page.Add("Gauge", 40, 96 + i * 130, 520, 18, panel);
            var slider = page.Add("Slider", 40, 136 + i * 130, 420, 36, panel).Owner.GetComponent<Slider>()!;
            var value = page.Write("Value", "", 460, 142 + i * 130, 100, panel);
            slider.OnValueChanged.Add(at =>
            {
                // The gauge takes the share, not the value, because FillAmount is a fraction while
                // the second slider's value goes up to 8.
                gauge.Find("Fill")!.Owner.GetComponent<Image>()!.FillAmount = slider.Share;
                value.Text = at.ToString(slider.Whole ? "0" : "0.00", CultureInfo.InvariantCulture);
            });
            // The range and the whole steps come before the share, which is measured against them:
            // counted from zero, 0.7 of 8 is 5.6, which lies between two whole steps.
            if (i == 1) (slider.Max, slider.Whole) = (8, true);
            slider.Share = 0.7f;
        }
    }
}
