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

    private Stage _stage;

    /// <summary>Seconds in this stage; the time before it counts where the mark is to live for so long.</summary>
    private float _elapsed;
    private float _lived;
    private float _size;
    private float _angle;

    /// <summary>What the mark does, one after the other.</summary>
    private enum Stage
    {
        Rests,
        Waits,
        Grows,
        Fills,
        Stays,
        Shrinks,
    }

    public bool isPlaying { get; protected set; }

    /// <summary>Whose skill it warns of; the next time it may be somebody else's.</summary>
    public Commander? Caster { get; set; }

    /// <summary>What it warns of has yet to come.</summary>
    public bool IsWarning => isPlaying && _stage <= Stage.Fills;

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
        isPlaying = true;
        _size = Size;
        Size = Progress = 0;
        (_stage, _elapsed) = (Stage.Waits, 0);
        GoOn();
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

    protected override void OnFrame()
    {
        if (_stage == Stage.Rests) return;
        _elapsed += Clock.Delta;
        GoOn();
    }

    protected override void OnDisabled() => _stage = Stage.Rests;

    private float Length() => _stage switch
    {
        Stage.Waits => delayTime,
        Stage.Grows => showTime,
        Stage.Fills => progressTime,
        Stage.Stays => lifeTime,
        _ => SecondsToShrink,
    };

    /// <summary>Who hides it on the way lets it pass through what is left without waiting.</summary>
    private void GoOn()
    {
        while (_stage != Stage.Rests && (_elapsed >= Length() || !isPlaying)) EndStage();
        switch (_stage)
        {
            case Stage.Grows: Grow(fadeInCurve.At(_elapsed / showTime), _size); break;
            case Stage.Fills: Progress = _elapsed / progressTime; break;
            case Stage.Shrinks: Size = (1 - _elapsed / SecondsToShrink) * _size; break;
        }
    }

    private void EndStage()
    {
        switch (_stage)
        {
            case Stage.Waits:
                if (isPlaying) ShowProjectors(true);
                Begin(_size);
                if (!CountsDelay) _elapsed = 0;
                break;
            case Stage.Grows:
                Grow(1, _size);
                (_lived, _elapsed) = (_elapsed, 0);
                break;
            case Stage.Fills:
                Progress = 1;
                _elapsed += _lived;
                break;
            case Stage.Stays:
                Progress = _elapsed = 0;
                Close();
                break;
            case Stage.Shrinks:
                _stage = Stage.Rests;
                Caster = null;
                Finish();
                GetComponent<RecycleObject>()?.Destroy(isImmediately: true);
                return;
        }
        _stage++;
    }
}
