namespace Engine.Timeline;

/// <summary>Its target object is active while one of the clips plays.</summary>
public sealed partial class ActivationTrack : TimelineTrack<ActivationTrack.Span>
{
    public sealed partial class Span : TimelineClip;

    protected internal override void OnFrame(TimelineDirector director)
    {
        var active = false;
        foreach (var clip in Clips) active |= clip.IsPlaying;
        if (Target is SceneObject target && target) target.SetActive(active);
    }
}
