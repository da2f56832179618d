using Engine.Tweens;

namespace Game;

/// <summary>Shows an object by playing all its tweens, and hides it by playing them backwards first.</summary>
[Waiting("For screens; none needs it yet.")]
public sealed partial class TweensController : Component
{
    /// <summary>Brings the tweens to their start in the first frame.</summary>
    public bool reversePlayOnStart = true;
    public bool deactiveOnStart;

    private float _playTime;
    private float _maxTweenDuration;
    private List<Tweener>? _tweeners;

    /// <summary>The object goes away when the tweens have had their time.</summary>
    private bool _isHiding;

    public bool IsPlaying => _playTime < _maxTweenDuration;

    private List<Tweener> Tweeners => _tweeners ??= Collect();

    public void Play(bool forward)
    {
        foreach (var tweener in Tweeners) tweener.Play(forward ? PlayDirection.Forward : PlayDirection.Reverse);
        _playTime = 0;
    }

    public void Stop()
    {
        foreach (var tweener in Tweeners) tweener.Rewind();
    }

    public void Show(bool show)
    {
        if (show)
        {
            _isHiding = false;
            Owner.SetActive(true);
            Play(forward: true);
        }
        else if (!_isHiding)
        {
            Play(forward: false);
            _isHiding = IsPlaying;
            if (!_isHiding) Owner.SetActive(false);
        }
    }

    protected override void OnStarted()
    {
        if (deactiveOnStart)
        {
            // Whoever has shown the object before its first frame wants to see it.
            if (_tweeners is not null) return;
            Stop();
            Owner.SetActive(false);
        }
        else if (reversePlayOnStart) Play(forward: false);
    }

    protected override void OnFrame()
    {
        _playTime += Clock.Delta;
        if (!_isHiding || IsPlaying) return;
        _isHiding = false;
        Owner.SetActive(false);
    }

    private List<Tweener> Collect()
    {
        var found = Owner.GetComponentsInChildren<Tweener>();
        foreach (var tweener in found) _maxTweenDuration = MathF.Max(_maxTweenDuration, tweener.Duration);
        _playTime = _maxTweenDuration;
        return found;
    }
}
