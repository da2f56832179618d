/*
 * Fills a list row from a boxed integer, which ends the title and marks the letter unread when it
 * divides by three, as 0, 3 and 6 do.
 */
using System.Globalization;
using Gallery.UI;
using Game;

namespace Gallery.Controls;

/// <summary>A row of a list.</summary>
internal sealed partial class Letter : BaseScrollItem
{
    public override void SetInfo(object data, IScrollReceiver? receiver)
    {
        base.SetInfo(data, receiver);
        Page.Label(Rect, "Texts/Title", string.Create(CultureInfo.InvariantCulture, $"Letter {data}"));
        Page.Label(Rect, "Texts/Note", (int)data % 3 == 0 ? "Unread" : "Read");
    }
}
