/*
 * Blends the colour an object shows from its present one to a target, reading and writing it
 * through Tint.
 */
using Maths;

namespace Engine.Tweens;

/// <summary>Colours what its object shows.</summary>
public sealed partial class TweenColor : Tweener
{
    public Color From { get; set; } = Color.White;

    public Color To { get; set; } = Color.White;

    /// <summary>Leaves the alpha to others.</summary>
    public bool KeepsAlpha { get; set; }

    public static TweenColor Begin(SceneObject target, float duration, Color to, bool keepsAlpha = false)
    {
        var tween = Begin<TweenColor>(target, duration);
        (tween.From, tween.To, tween.KeepsAlpha) = (Tint.Of(target), to, keepsAlpha);
        tween.Launch();
        return tween;
    }

    protected override void Apply(float factor, bool finished)
    {
        var color = Color.Lerp(From, To, factor);
        // The present alpha is read back at each step, so a fade that changes it meanwhile is not
        // overwritten with the alpha of From or To.
        Tint.Set(Owner, KeepsAlpha ? color.WithAlpha(Tint.Of(Owner).A) : color);
    }
}
