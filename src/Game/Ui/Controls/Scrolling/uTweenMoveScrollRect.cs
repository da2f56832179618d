/*
 * Turns a tween between two vectors into scroll steps. Apply sets value to the place between from
 * and to, and the setter hands only the difference to the last value to ScrollBy. prevValue must
 * therefore match the start before a new run, which Begin and Restart see to.
 */
using System.Numerics;
using Engine.Tweens;
using Engine.UI;
using UIExtension;

namespace Game;

/// <summary>Scrolls its scroll view by a distance, within the view's own limits.</summary>
public sealed partial class uTweenMoveScrollRect : Tweener
{
    public Vector2 from;
    public Vector2 to;

    private Vector2 prevValue;
    private ScrollView? mScrollRect;

    /// <summary>Setting it scrolls by the difference to the last value.</summary>
    public Vector2 value
    {
        get => prevValue;
        set
        {
            // Zero counts as not yet started: with from at (0, 50), a first value of (0, 60)
            // scrolls by 10 and not by 60.
            if (prevValue == Vector2.Zero) prevValue = from;
            if (mScrollRect == null) mScrollRect = GetComponent<ScrollView>();
            if (mScrollRect) mScrollRect.ScrollBy(value - prevValue);
            prevValue = value;
        }
    }

    public static uTweenMoveScrollRect Begin(ScrollView scrollRect, Vector2 from, Vector2 to, float duration, float delay)
    {
        var tween = Begin<uTweenMoveScrollRect>(scrollRect.Owner, duration);
        (tween.from, tween.to, tween.prevValue, tween.Delay) = (from, to, from, delay);
        tween.Launch();
        return tween;
    }

    public void SetStartToCurrentValue() => from = prevValue;

    public void SetEndToCurrentValue() => to = prevValue;

    public void SetCurrentValueToStart() => value = from;

    public void SetCurrentValueToEnd() => value = to;

    /// <summary>Scrolls on from here.</summary>
    internal void Restart(Vector2 way)
    {
        // Starting from zero makes the way count from wherever the view stands now.
        prevValue = from = Vector2.Zero;
        to = way;
        Rewind();
        Play();
    }

    protected override void Apply(float factor, bool finished) => value = from + (to - from) * factor;
}
