namespace Engine.Timeline;

/// <summary>Plays the tracks on its object and below it against one clock.</summary>
public sealed partial class TimelineDirector : Component
{
    private TimelineTrack[]? _tracks;
    private bool _evaluating;

    public bool PlayOnActivation { get; set; } = true;

    /// <summary>Keeps its pace while the game's time is slowed.</summary>
    public bool Unscaled { get; set; }

    public bool Loop { get; set; }

    /// <summary>Seconds from the beginning; set it to jump.</summary>
    public double Time { get; set; }

    public bool IsPlaying { get; private set; }

    /// <summary>The end of the last clip.</summary>
    public double Duration
    {
        get
        {
            double end = 0;
            foreach (var track in Tracks)
                foreach (var clip in track.Clips) end = Math.Max(end, clip.End);
            return end;
        }
    }

    /// <summary>The tracks with their targets, in the order in which they stand.</summary>
    public TimelineTrack[] Tracks => _tracks ??= [.. Owner.GetComponentsInChildren<TimelineTrack>(includeInactive: true)];

    public void Play()
    {
        if (IsPlaying) return;
        IsPlaying = true;
        if (Time >= Duration) Time = 0;
        foreach (var track in Tracks)
        {
            track.OnBuilt(this);
            foreach (var clip in track.Clips) clip.OnBuilt(this);
        }
        Evaluate();
    }

    public void Stop()
    {
        if (!IsPlaying) return;
        IsPlaying = false;
        foreach (var track in Tracks)
        {
            foreach (var clip in track.Clips) End(clip);
            foreach (var clip in track.Clips) clip.OnTimelineStopped(this);
            track.OnTimelineStopped(this);
        }
        Time = 0;
    }

    /// <summary>Shows the present time at once.</summary>
    public void Evaluate()
    {
        // A track that jumps in time has its say again in the next frame.
        if (_evaluating) return;
        _evaluating = true;
        try
        {
            foreach (var track in Tracks) Weigh(track.Clips);
            foreach (var track in Tracks)
                foreach (var clip in track.Clips)
                    if (clip.IsPlaying) clip.OnBeforeFrame(this);
            foreach (var track in Tracks)
            {
                foreach (var clip in track.Clips)
                    if (clip.IsPlaying) clip.OnFrame(this);
                track.OnFrame(this);
            }
        }
        finally
        {
            _evaluating = false;
        }
    }

    protected override void OnEnabled()
    {
        Host.Current.Timelines.Add(this);
        if (PlayOnActivation) Play();
    }

    protected override void OnDisabled()
    {
        Stop();
        Host.Current.Timelines.Remove(this);
    }

    protected override void OnDestroyed()
    {
        foreach (var track in Tracks)
            foreach (var clip in track.Clips) clip.OnDestroyed();
    }

    internal void Advance()
    {
        if (!IsPlaying) return;
        Time += Unscaled ? Clock.UnscaledDelta : Clock.Delta;
        if (Time < Duration)
        {
            Evaluate();
            return;
        }
        if (Loop)
        {
            Time = Duration > 0 ? Time % Duration : 0;
            Evaluate();
            return;
        }
        // Looping tracks may jump back from the very end.
        Evaluate();
        if (Time >= Duration) Stop();
    }

    /// <summary>Starts and ends clips; where two overlap, the later one takes over evenly.</summary>
    private void Weigh(TimelineClip[] clips)
    {
        // What ends does so before the next clip begins.
        foreach (var clip in clips)
            if (!clip.Covers(Time)) End(clip);
        foreach (var clip in clips)
        {
            clip.Weight = clip.EasedWeight(Time);
            foreach (var other in clips)
            {
                if (ReferenceEquals(other, clip) || !other.Covers(Time) || !clip.Covers(Time)) continue;
                var begin = Math.Max(clip.Start, other.Start);
                var end = Math.Min(clip.End, other.End);
                var passed = (float)((Time - begin) / Math.Max(1e-6, end - begin));
                clip.Weight *= clip.Start >= other.Start ? passed : 1 - passed;
            }
            if (clip.IsPlaying || !clip.Covers(Time)) continue;
            clip.IsPlaying = true;
            clip.OnStarted(this);
        }
    }

    private void End(TimelineClip clip)
    {
        if (!clip.IsPlaying) return;
        clip.IsPlaying = false;
        clip.OnStopped(this);
    }
}
