/*
 * Runs the X of a rectangle's size delta from its present value to a target.
 */
using Engine.UI;

namespace Engine.Tweens;

/// <summary>Widens or narrows a rectangle; its height and anchors stay.</summary>
public sealed partial class TweenWidth : ValueTweener
{
    public static TweenWidth Begin(Rect target, float duration, float to)
    {
        var tween = Begin<TweenWidth>(target.Owner, duration);
        (tween.From, tween.To) = (target.SizeDelta.X, to);
        tween.Launch();
        return tween;
    }

    protected override void Show(float value, bool finished)
    {
        // The size is read afresh at each step, so changes to Y by others survive.
        if (Transform is Rect rect) rect.SizeDelta = rect.SizeDelta with { X = value };
    }
}
