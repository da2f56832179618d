/*
 * Decides at the start of a drag which of two nested scroll views gets it. For a drag across its
 * own way, OnBeginDrag turns the own view off and passes the event to the outer one. scrollOther
 * then stays set, so that the rest of the drag goes there too, until OnEndDrag or OnDisabled
 * clears it and turns the own view on again.
 */
using Engine.UI;

namespace Game;

/// <summary>Hands drags across the way of its own scroll view to the one around it.</summary>
[Waiting("For screens; none needs it yet.")]
public sealed partial class UISecondScrollRect : UIComponent, IBeginDrag, IDrag, IEndDrag
{
    /// <summary>The scroll view around this one.</summary>
    public ScrollView? otherScrollRect;
    public ScrollView? myScrollRect;

    private bool scrollOther;
    private bool scrollOtherHorizontally;

    public void SetOtherScroll(ListView? loop_other_scroll_rect)
    {
        otherScrollRect = loop_other_scroll_rect ? loop_other_scroll_rect.ScrollView : null;
        Enabled = otherScrollRect;
    }

    public void OnBeginDrag(PointerEvent eventData)
    {
        if (!Enabled || otherScrollRect == null) return;
        var way = eventData.Position - eventData.PressPosition;
        var isHorizontal = MathF.Abs(way.X) > MathF.Abs(way.Y);
        // With a vertical own view, a way of (30, 10) is handed over and (10, 30) is not. An exact
        // diagonal stays with the own view.
        if (isHorizontal != scrollOtherHorizontally || MathF.Abs(way.X) == MathF.Abs(way.Y)) return;
        scrollOther = true;
        if (myScrollRect) myScrollRect.Enabled = false;
        otherScrollRect.OnBeginDrag(eventData);
    }

    public void OnDrag(PointerEvent eventData)
    {
        if (scrollOther && otherScrollRect) otherScrollRect.OnDrag(eventData);
    }

    public void OnEndDrag(PointerEvent eventData)
    {
        if (!scrollOther) return;
        scrollOther = false;
        if (myScrollRect) myScrollRect.Enabled = true;
        if (otherScrollRect) otherScrollRect.OnEndDrag(eventData);
    }

    protected override void OnCreated()
    {
        // A vertical own view gives away horizontal drags, any other one vertical drags.
        if (myScrollRect) scrollOtherHorizontally = myScrollRect.Vertical;
        if (otherScrollRect == null) Enabled = false;
    }

    /// <summary>The end of the drag is not heard while the object is hidden.</summary>
    protected override void OnDisabled()
    {
        if (scrollOther && myScrollRect) myScrollRect.Enabled = true;
        scrollOther = false;
    }
}
