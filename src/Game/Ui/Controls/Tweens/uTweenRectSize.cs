/*
 * Blends the rectangle's size delta between from and to without clamping the factor: from (100,
 * 50) to (200, 50), a factor of 0.5 gives (150, 50). Without a Rect, value reads as zero and
 * writing does nothing.
 */
using System.Numerics;
using Engine.Tweens;
using Engine.UI;

namespace Game;

/// <summary>Changes the size of its rectangle.</summary>
public sealed partial class uTweenRectSize : Tweener
{
    public Vector2 from;
    public Vector2 to;

    public Vector2 value
    {
        get => Transform is Rect rect ? rect.SizeDelta : default;
        set
        {
            if (Transform is Rect rect) rect.SizeDelta = value;
        }
    }

    /// <summary>Runs with the following frames.</summary>
    public static uTweenRectSize Begin(SceneObject go, float duration, Vector2 from, Vector2 to)
    {
        var tween = Begin<uTweenRectSize>(go, duration);
        (tween.from, tween.to) = (from, to);
        return tween;
    }

    protected override void Apply(float factor, bool finished) => value = from + (to - from) * factor;
}
