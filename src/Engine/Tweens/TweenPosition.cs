/*
 * Moves an object's local position in a straight line from where it stands when Begin is called.
 */
using System.Numerics;

namespace Engine.Tweens;

/// <summary>Moves its object, in its parent's space.</summary>
public sealed partial class TweenPosition : Tweener
{
    public Vector3 From { get; set; }

    public Vector3 To { get; set; }

    public static TweenPosition Begin(SceneObject target, float duration, Vector3 to)
    {
        var tween = Begin<TweenPosition>(target, duration);
        (tween.From, tween.To) = (target.Transform.LocalPosition, to);
        tween.Launch();
        return tween;
    }

    /// <summary>
    /// The factor may pass 1: from 0 to 10, a factor of 1.1 gives 11.
    /// </summary>
    protected override void Apply(float factor, bool finished) => Transform.LocalPosition = From + (To - From) * factor;
}
