/*
 * Writes each value of the tween into the scroll view's position, along the directions switched on
 * in horizontal and vertical; with neither, nothing moves.
 */
using Engine.Tweens;
using Engine.UI;

namespace Game;

/// <summary>Scrolls its scroll view to a place between its ends.</summary>
public sealed partial class uTweenMoveScrollBar : ValueTweener
{
    public bool horizontal;
    public bool vertical;

    private ScrollView? mScrollRect;
    private float mNormalizedPosition;

    public float normalizedPosition
    {
        get => mNormalizedPosition;
        set
        {
            SetValue(value);
            // Kept even where there is no scroll view to move.
            mNormalizedPosition = value;
        }
    }

    private ScrollView? scrollRect => mScrollRect ? mScrollRect : mScrollRect = GetComponent<ScrollView>();

    public void SetValue(float value)
    {
        if (scrollRect is not { } view) return;
        if (horizontal) view.HorizontalPosition = value;
        if (vertical) view.VerticalPosition = value;
    }

    public void SetStartToCurrentValue()
    {
        // With both directions on, the horizontal position is the start for both.
        if (scrollRect is { } view && (horizontal || vertical)) From = horizontal ? view.HorizontalPosition : view.VerticalPosition;
    }

    protected override void Show(float value, bool finished) => normalizedPosition = value;
}
