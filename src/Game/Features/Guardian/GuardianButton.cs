/*
 * Slides and fades a skill button with two tweens found on its own object, and shows either a lock
 * mark or a buff mark.
 */
using Engine.Tweens;

namespace Game;

/// <summary>A guardian's skill as a button that slides in and out.</summary>
public sealed partial class GuardianButton : UIControlButtonInfo
{
    [Waiting("The button is there only when it can be pressed.")]
    [Authored] private SceneObject? _lockObject;
    [Waiting("The button is there only when it can be pressed.")]
    [Authored] private SceneObject? _buffMark;

    private TweenPosition? _position;
    private TweenAlpha? _alpha;

    public void Play(bool isForward)
    {
        Play(_position, isForward);
        Play(_alpha, isForward);
    }

    public void SetLock(bool bLock)
    {
        _lockObject.Show(bLock);
        _buffMark.Show(!bLock);
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        _position = GetComponent<TweenPosition>();
        _alpha = GetComponent<TweenAlpha>();
    }

    private static void Play(Tweener? tween, bool isForward)
    {
        // Either tween may be absent: the other still plays alone. Before OnCreated has run both
        // are null, so Play does nothing.
        if (tween == null) return;
        if (isForward) tween.ShowStart();
        else tween.ShowEnd();
        tween.Play(isForward ? PlayDirection.Forward : PlayDirection.Reverse);
    }
}
