namespace Engine.Timeline;

/// <summary>A track whose clips are all of one kind.</summary>
public abstract partial class TimelineTrack<TClip> : TimelineTrack where TClip : TimelineClip
{
    [Authored("clips")] private List<TClip> _clips = [];

    public override IReadOnlyList<TClip> Clips => _clips;

    public void Add(TClip clip) => _clips.Add(clip);
}
