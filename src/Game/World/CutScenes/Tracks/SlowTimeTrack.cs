using Engine.Timeline;

namespace QXTimeline;

/// <summary>Slows the game down, or speeds it up, with even ways between two clips.</summary>
[Waiting("For cut scenes; none needs it yet.")]
public sealed partial class SlowTimeTrack : TimelineTrack<SlowTimeTrack.SlowTimeAsset>
{
    /// <summary>How the director kept its time before.</summary>
    private bool _wasUnscaled;

    [Authored]
    public sealed partial class SlowTimeAsset : TimelineClip
    {
        /// <summary>The cut scene slows down, too; otherwise it keeps its pace.</summary>
        public bool ScaledTime = true;
        public float TimeScaleValue = 1;

        /// <summary>What the clip makes of the game's time, with its eases.</summary>
        internal float ScaleAt(double time)
        {
            if (EaseIn > 0 && time <= Start + EaseIn) return Numbers.Lerp(1, TimeScaleValue, (float)(time - Start) / EaseIn);
            if (EaseOut > 0 && time >= End - EaseOut) return Numbers.Lerp(1, TimeScaleValue, (float)(End - time) / EaseOut);
            return TimeScaleValue;
        }
    }

    protected override void OnBuilt(TimelineDirector director) => _wasUnscaled = director.Unscaled;

    protected override void OnFrame(TimelineDirector director)
    {
        SlowTimeAsset? first = null, second = null;
        foreach (var clip in Clips)
        {
            if (!clip.Covers(director.Time)) continue;
            if (first is null) first = clip;
            else if (second is null) second = clip;
        }
        if (first is null)
        {
            ChangeInitialStatus(director);
            return;
        }
        var leading = first;
        Clock.TimeScale = first.ScaleAt(director.Time);
        if (second is not null)
        {
            var share = (float)(director.Time - second.Start) / (float)(first.End - second.Start);
            Clock.TimeScale = Numbers.Lerp(first.TimeScaleValue, second.TimeScaleValue, share);
            if (share >= 0.5f) leading = second;
        }
        if (leading.ScaledTime == _wasUnscaled) director.Unscaled = !leading.ScaledTime;
    }

    protected override void OnTimelineStopped(TimelineDirector director) => ChangeInitialStatus(director);

    private void ChangeInitialStatus(TimelineDirector director)
    {
        Clock.TimeScale = 1;
        director.Unscaled = _wasUnscaled;
    }
}
