namespace Engine.Timeline;

/// <summary>Clips of one kind along the time of the director on the same object or above; override to act for all of them.</summary>
public abstract partial class TimelineTrack : Component
{
    /// <summary>What the track acts on: an object, or one of its components.</summary>
    public EngineObject? Target { get; set; }

    public abstract TimelineClip[] Clips { get; }

    /// <summary>The target's component of a type.</summary>
    protected T? Find<T>() where T : Component
    {
        if (Target.Live() is T component) return component;
        return Target.Live() is SceneObject target ? target.GetComponent<T>() : null;
    }

    protected internal virtual void OnBuilt(TimelineDirector director) { }

    /// <summary>Every evaluated frame, after the track's clips.</summary>
    protected internal virtual void OnFrame(TimelineDirector director) { }

    protected internal virtual void OnTimelineStopped(TimelineDirector director) { }
}
