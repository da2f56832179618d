/*
 * Runs an object's local scale from its present value to a target, each axis by the same factor.
 */
using System.Numerics;

namespace Engine.Tweens;

/// <summary>Scales its object.</summary>
public sealed partial class TweenScale : Tweener
{
    public Vector3 From { get; set; }

    public Vector3 To { get; set; }

    public static TweenScale Begin(SceneObject target, float duration, Vector3 to)
    {
        // A tweener already on the object is reused, so a new call replaces the running one.
        var tween = Begin<TweenScale>(target, duration);
        (tween.From, tween.To) = (target.Transform.LocalScale, to);
        tween.Launch();
        return tween;
    }

    protected override void Apply(float factor, bool finished) => Transform.LocalScale = From + (To - From) * factor;
}
