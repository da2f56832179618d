using Maths;

namespace Engine.Tweens;

/// <summary>
/// Changes something from a start to an end while it is enabled. The sign of its rate is its direction; when a tween that plays
/// once has arrived, it disables itself and raises <see cref="Finished"/>.
/// </summary>
public abstract partial class Tweener : Component
{
    /// <summary>The rate of a tween without duration: it arrives with its next step.</summary>
    private const float InstantRate = 1000;

    private float _rate = InstantRate;
    private float _rateDuration;
    private double _startTime = -1;

    public Ease Ease { get; set; } = Ease.Linear;

    /// <summary>Shapes the way when no named ease is chosen.</summary>
    public Curve Curve { get; set; } = Curve.Linear;

    public LoopStyle Loop { get; set; }

    public float Delay { get; set; }

    public float Duration { get; set; } = 1;

    /// <summary>Runs on while the game's time stands still.</summary>
    public bool Unscaled { get; set; } = true;

    /// <summary>Shows the start value as soon as it is played, whatever the delay.</summary>
    public bool SnapsToStart { get; set; }

    public bool Clamps { get; set; }

    public Callbacks Finished { get; } = new();

    /// <summary>0 at the start, 1 at the end.</summary>
    public float Factor { get; set; }

    public bool IsReversed => _rate < 0;

    public virtual void Play(PlayDirection direction = PlayDirection.Forward)
    {
        if (direction == PlayDirection.Toggle)
        {
            Toggle();
            return;
        }
        UpdateRate();
        _rate = MathF.Abs(_rate) * (int)direction;
        Enabled = true;
        if (SnapsToStart) ShowStart();
        Advance();
    }

    /// <summary>Turns about where it stands.</summary>
    public void Toggle()
    {
        _rate = -_rate;
        Enabled = true;
    }

    /// <summary>Back to the beginning, without being switched off: a running tween runs forward again, delay included.</summary>
    public void Rewind()
    {
        _rate = InstantRate;
        _rateDuration = 0;
        _startTime = -1;
        Factor = 0;
    }

    public void ResetFactor() => Factor = 0;

    /// <summary>Back to plain settings: linear, once, one second without delay, nobody listening.</summary>
    public void Reinitialize()
    {
        Enabled = true;
        Ease = Ease.Linear;
        Loop = LoopStyle.Once;
        Delay = 0;
        Duration = 1;
        Unscaled = true;
        Finished.RemoveAll();
        Rewind();
    }

    /// <summary>Shows the state of a factor, eased.</summary>
    public void Sample(float factor, bool finished)
    {
        if (Clamps) factor = Math.Clamp(factor, 0, 1);
        Apply(Ease == Ease.None ? Curve.At(factor) : Ease.Apply(factor), finished);
    }

    public virtual void ShowStart() => Apply(0, finished: false);

    public virtual void ShowEnd() => Apply(1, finished: true);

    /// <summary>Shows a state between the start, 0, and the end, 1; eases may lead beyond both.</summary>
    protected abstract void Apply(float factor, bool finished);

    /// <summary>The tweener of this kind on an object, added when there is none, set back to plain settings.</summary>
    protected static T Begin<T>(SceneObject target, float duration) where T : Tweener, new()
    {
        var tweener = target.GetComponent<T>() ?? target.AddComponent<T>();
        tweener.Reinitialize();
        tweener.Duration = duration;
        return tweener;
    }

    /// <summary>Starts a freshly set tweener; without a duration it arrives at once.</summary>
    protected void Launch()
    {
        if (Duration > 0) Play();
        else Arrive(1);
    }

    protected override void OnEnabled() => Host.Current.Tweens.Add(this);

    protected override void OnDisabled() => Host.Current.Tweens.Remove(this);

    internal void Advance()
    {
        var now = Unscaled ? Clock.UnscaledTime : Clock.GameTime;
        var delta = Unscaled ? Clock.UnscaledDelta : Clock.Delta;
        if (_startTime < 0) _startTime = now + Delay;
        if (now < _startTime) return;

        UpdateRate();
        Factor += _rate * delta;
        switch (Loop)
        {
            case LoopStyle.Loop:
                if (Factor > 1) Factor -= MathF.Floor(Factor);
                break;
            case LoopStyle.PingPong:
                if (Factor is >= 0 and <= 1) break;
                Factor = Factor > 1 ? 1 - (Factor - MathF.Floor(Factor)) : -Factor - MathF.Floor(-Factor);
                _rate = -_rate;
                break;
        }
        if (Loop == LoopStyle.Once && (Duration == 0 || Factor is > 1 or < 0)) Arrive(_rate > 0 ? 1 : 0);
        else Sample(Factor, finished: false);
    }

    private void Arrive(float factor)
    {
        Factor = factor;
        Sample(factor, finished: true);
        Enabled = false;
        Finished.Invoke();
    }

    private void UpdateRate()
    {
        if (_rateDuration == Duration) return;
        _rateDuration = Duration;
        _rate = (Duration > 0 ? 1 / Duration : InstantRate) * (_rate < 0 ? -1 : 1);
    }
}
