namespace Engine.Timeline;

/// <summary>Poses the objects below its target, a clip player, at the timeline's time.</summary>
public sealed partial class AnimationTrack : TimelineTrack<AnimationTrack.Motion>
{
    public sealed partial class Motion : TimelineClip
    {
        public AnimationClip? Clip { get; set; }

        public float Speed { get; set; } = 1;
    }

    protected internal override void OnFrame(TimelineDirector director)
    {
        if (Target.Live() is not ClipPlayer player) return;
        // Where two overlap the heavier one shows.
        Motion? shown = null;
        foreach (var clip in Clips)
            if (clip.IsPlaying && clip.Clip != null && clip.Weight >= (shown?.Weight ?? 0)) shown = clip;
        if (shown is not null) player.Sample(shown.Clip!, (float)(director.Time - shown.Start) * shown.Speed);
    }
}
