/*
 * Runs a number between two given values and passes each state to its listeners, the final one
 * included.
 */
namespace Engine.Tweens;

/// <summary>Hands the running number to whoever listens.</summary>
public sealed partial class TweenValue : ValueTweener
{
    public Callbacks<float> Changed { get; } = new();

    public static TweenValue Begin(SceneObject target, float duration, float from, float to, Action<float> changed)
    {
        var tween = Begin<TweenValue>(target, duration);
        (tween.From, tween.To) = (from, to);
        // A reused tweener still holds its earlier listener, as Reinitialize clears only Finished.
        tween.Changed.RemoveAll();
        tween.Changed.Add(changed);
        tween.Launch();
        return tween;
    }

    protected override void Show(float value, bool finished) => Changed.Invoke(value);
}
