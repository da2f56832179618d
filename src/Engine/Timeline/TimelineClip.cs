namespace Engine.Timeline;

/// <summary>A stretch of a track. Override what the clip does; the director calls it in time.</summary>
[Authored]
public abstract partial class TimelineClip
{
    /// <summary>Seconds from the timeline's beginning.</summary>
    public double Start { get; set; }

    public double Duration { get; set; } = 1;

    /// <summary>Seconds over which the clip gains its full weight.</summary>
    public float EaseIn { get; set; }

    public float EaseOut { get; set; }

    public double End => Start + Duration;

    /// <summary>How much the clip counts in this frame, 0 to 1.</summary>
    public float Weight { get; internal set; }

    public bool IsPlaying { get; internal set; }

    public bool Covers(double time) => Start <= time && time < End;

    /// <summary>The weight that the clip's own eases give it.</summary>
    internal float EasedWeight(double time)
    {
        if (!Covers(time)) return 0;
        var weight = 1f;
        if (EaseIn > 0) weight = MathF.Min(weight, (float)(time - Start) / EaseIn);
        if (EaseOut > 0) weight = MathF.Min(weight, (float)(End - time) / EaseOut);
        return weight;
    }

    /// <summary>The timeline was made ready; the object is the director's.</summary>
    protected internal virtual void OnBuilt(TimelineDirector director) { }

    protected internal virtual void OnStarted(TimelineDirector director) { }

    /// <summary>Before all tracks of a frame, while the clip plays.</summary>
    protected internal virtual void OnBeforeFrame(TimelineDirector director) { }

    protected internal virtual void OnFrame(TimelineDirector director) { }

    /// <summary>The clip's end was passed, or the director stopped.</summary>
    protected internal virtual void OnStopped(TimelineDirector director) { }

    protected internal virtual void OnTimelineStopped(TimelineDirector director) { }

    protected internal virtual void OnDestroyed() { }
}
