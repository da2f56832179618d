/*
 * Fills a grid cell from a boxed integer: the number picks a background from Cell_1 to Cell_7,
 * with 0 and 7 both giving Cell_1, and is printed as the count.
 */
using System.Globalization;
using Gallery.UI;
using Game;

namespace Gallery.Controls;

/// <summary>A cell of a grid.</summary>
internal sealed partial class Good : BaseScrollItem
{
    public override void SetInfo(object data, IScrollReceiver? receiver)
    {
        base.SetInfo(data, receiver);
        Page.Picture(Rect, "Grade", "Cell_" + ((int)data % 7 + 1));
        Page.Label(Rect, "Count", string.Create(CultureInfo.InvariantCulture, $"{data}"));
    }
}
