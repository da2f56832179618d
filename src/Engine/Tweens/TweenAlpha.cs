using Engine.UI;

namespace Engine.Tweens;

/// <summary>Fades its object: all below it where there is a <see cref="CanvasGroup"/>, else what the object itself shows.</summary>
public sealed partial class TweenAlpha : ValueTweener
{
    public static TweenAlpha Begin(SceneObject target, float duration, float to)
    {
        var tween = Begin<TweenAlpha>(target, duration);
        (tween.From, tween.To) = (tween.Alpha, to);
        tween.Launch();
        return tween;
    }

    private float Alpha
    {
        get => GetComponent<CanvasGroup>().Live()?.Alpha ?? Tint.Of(Owner).A;
        set
        {
            if (GetComponent<CanvasGroup>().Live() is { } group) group.Alpha = value;
            else Tint.Set(Owner, Tint.Of(Owner).WithAlpha(value));
        }
    }

    protected override void Show(float value, bool finished) => Alpha = Math.Clamp(value, 0, 1);
}
