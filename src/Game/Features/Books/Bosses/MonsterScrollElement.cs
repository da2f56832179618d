/*
 * Decides for each drag event whether it turns the page of the surrounding ScrollSnapRect or
 * scrolls this view.
 */
using Engine.UI;

namespace Game;

/// <summary>Scrolls within a page. Who drags it sideways turns the page.</summary>
public sealed partial class MonsterScrollElement : ScrollView
{
    [Authored] private ScrollSnapRect? _parentScrollSnapRect;

    public void SetScrollSnapRect(ScrollSnapRect? obj) => _parentScrollSnapRect = obj;

    public override void OnDrag(PointerEvent eventData)
    {
        if (_parentScrollSnapRect == null) return;
        var (way, sensitive) = (eventData.Delta.X, _parentScrollSnapRect.HorizontalSensitive);
        // With a sensitivity of 20, a move of 25 turns back, -25 turns on, and 10 scrolls. While a
        // page is still turning, each move scrolls.
        if (way > sensitive && !_parentScrollSnapRect.IsLerp) _parentScrollSnapRect.PreviousScreen();
        else if (way < -sensitive && !_parentScrollSnapRect.IsLerp) _parentScrollSnapRect.NextScreen();
        else base.OnDrag(eventData);
    }
}
