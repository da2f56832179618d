namespace Engine.Timeline;

/// <summary>Poses the objects below its target at the timeline's time, over what its own animator does.</summary>
public sealed partial class AnimationTrack : TimelineTrack<AnimationTrack.Motion>
{
    [Authored]
    public sealed partial class Motion : TimelineClip
    {
        public AnimationClip? Clip { get; set; }

        public float Speed { get; set; } = 1;
    }

    private ClipPlayer? _player;

    protected internal override void OnBuilt(TimelineDirector director)
    {
        _player = Find<ClipPlayer>();
        if (_player == null && Target.Live() is SceneObject target) _player = target.AddComponent<ClipPlayer>();
    }

    protected internal override void OnFrame(TimelineDirector director)
    {
        if (_player == null) return;
        // Where two overlap the heavier one shows.
        Motion? shown = null;
        foreach (var clip in Clips)
            if (clip.IsPlaying && clip.Clip != null && clip.Weight >= (shown?.Weight ?? 0)) shown = clip;
        if (shown is not null) _player.Sample(shown.Clip!, (float)(director.Time - shown.Start) * shown.Speed);
    }
}
