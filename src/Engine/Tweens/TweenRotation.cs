using System.Numerics;

namespace Engine.Tweens;

/// <summary>Turns its object by angles, so that it can go round more than once.</summary>
public sealed partial class TweenRotation : Tweener
{
    /// <summary>Degrees about each axis.</summary>
    public Vector3 From { get; set; }

    public Vector3 To { get; set; }

    public static TweenRotation Begin(SceneObject target, float duration, Vector3 to)
    {
        var tween = Begin<TweenRotation>(target, duration);
        (tween.From, tween.To) = (target.Transform.LocalEulerAngles, to);
        tween.Launch();
        return tween;
    }

    protected override void Apply(float factor, bool finished) => Transform.LocalEulerAngles = From + (To - From) * factor;
}
