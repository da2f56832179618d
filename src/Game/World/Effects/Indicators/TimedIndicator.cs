using System.Collections;

namespace Game;

/// <summary>
/// A mark on the ground that warns of a skill: it waits, grows in, fills while the skill is prepared, stays and shrinks away. Then its
/// pool has it back.
/// </summary>
public abstract partial class TimedIndicator : GroundDecal
{
    private const float SecondsToShrink = 0.2f;
    private const float Thinnest = 0.05f;

    private static readonly PropertyId s_expand = "_Expand";

    // Seconds.
    public float showTime = 0.2f;
    public float delayTime = 0.2f;
    public float progressTime = 3;

    /// <summary>From the moment at which it is seen to the shrinking.</summary>
    public float lifeTime = 5;

    /// <summary>How it grows in.</summary>
    public Curve fadeInCurve = Curve.Linear;

    private float _angle;

    public bool isPlaying { get; protected set; }

    /// <summary>Degrees.</summary>
    public float Angle
    {
        get => _angle;
        set
        {
            _angle = value;
            SetAngle(value);
        }
    }

    /// <summary>The time that it waited counts as time that it grew and lived.</summary>
    private protected virtual bool CountsDelay => true;

    /// <summary>What grows in and shrinks away.</summary>
    private protected virtual float Size
    {
        get => Scale;
        set => Scale = value;
    }

    /// <summary>Shows another angle than its own.</summary>
    public virtual void SetAngle(float angle) => SetShaderFloat(s_expand, Math.Clamp((angle - Thinnest) / 360, 0, 1));

    public override void OnValueChanged()
    {
        base.OnValueChanged();
        SetAngle(_angle);
    }

    public override void OnShow()
    {
        base.OnShow();
        StartRoutine(FadeIn());
    }

    public override void OnHide()
    {
        base.OnHide();
        ShowProjectors(false);
        isPlaying = false;
    }

    /// <summary>It is about to be seen, or has been hidden before.</summary>
    private protected virtual void Begin(float size) { }

    /// <param name="share">0 to 1.</param>
    private protected virtual void Grow(float share, float size) => Size = share * size;

    /// <summary>The skill is over; the mark is about to shrink away.</summary>
    private protected virtual void Close() { }

    /// <summary>Nothing is left to warn of.</summary>
    private protected virtual void Finish() => isPlaying = false;

    /// <summary>Who hides it on the way lets it pass through what is left without waiting.</summary>
    private IEnumerator FadeIn()
    {
        isPlaying = true;
        var size = Size;
        Size = Progress = 0;
        var elapsed = 0f;
        for (; elapsed < delayTime && isPlaying; elapsed += Clock.Delta) yield return null;

        if (isPlaying) ShowProjectors(true);
        Begin(size);
        if (!CountsDelay) elapsed = 0;
        for (; elapsed < showTime && isPlaying; elapsed += Clock.Delta)
        {
            Grow(fadeInCurve.At(elapsed / showTime), size);
            yield return null;
        }
        Grow(1, size);
        var life = elapsed;
        yield return Wait.EndOfFrame;

        for (elapsed = 0; elapsed < progressTime && isPlaying; elapsed += Clock.Delta)
        {
            Progress = elapsed / progressTime;
            yield return null;
        }
        Progress = 1;
        for (life += elapsed; life < lifeTime && isPlaying; life += Clock.Delta) yield return null;

        Progress = 0;
        Close();
        for (elapsed = 0; elapsed < SecondsToShrink && isPlaying; elapsed += Clock.Delta)
        {
            Size = (1 - elapsed / SecondsToShrink) * size;
            yield return null;
        }
        Finish();
        GetComponent<RecycleObject>()?.Destroy(isImmediately: true);
    }
}
