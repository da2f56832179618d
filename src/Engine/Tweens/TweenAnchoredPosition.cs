/*
 * Moves a rectangle's anchored position along a straight line from where it stands when Begin is
 * called.
 */
using System.Numerics;
using Engine.UI;

namespace Engine.Tweens;

/// <summary>Moves a rectangle relative to its anchors.</summary>
public sealed partial class TweenAnchoredPosition : Tweener
{
    public Vector2 From { get; set; }

    public Vector2 To { get; set; }

    public static TweenAnchoredPosition Begin(Rect target, float duration, Vector2 to)
    {
        var tween = Begin<TweenAnchoredPosition>(target.Owner, duration);
        (tween.From, tween.To) = (target.AnchoredPosition, to);
        // Launch may apply a first state at once, so both ends must be set before it.
        tween.Launch();
        return tween;
    }

    protected override void Apply(float factor, bool finished)
    {
        // On any other transform the tween runs without effect.
        if (Transform is Rect rect) rect.AnchoredPosition = From + (To - From) * factor;
    }
}
