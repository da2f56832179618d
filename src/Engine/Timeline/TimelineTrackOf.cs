namespace Engine.Timeline;

/// <summary>A track whose clips are all of one kind.</summary>
public abstract partial class TimelineTrack<TClip> : TimelineTrack where TClip : TimelineClip
{
    [Authored("clips")] private TClip[] _clips = [];

    public override TClip[] Clips => _clips;

    public void Add(TClip clip) => _clips = [.. _clips, clip];
}
