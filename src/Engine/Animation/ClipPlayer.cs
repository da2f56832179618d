namespace Engine;

/// <summary>Plays single clips by name on the objects below its own; for props that need no controller.</summary>
public sealed partial class ClipPlayer : Component, IAnimated
{
    private readonly Pose _pose = new();
    private Skeleton? _skeleton;
    private AnimationClip? _playing;
    private float _time;

    /// <summary>Played when no name is given; the first of the clips unless set.</summary>
    public AnimationClip? Clip { get; set; }

    public AnimationClip[] Clips { get; set; } = [];

    /// <summary>Begins with the default clip at every activation.</summary>
    public bool PlaysAtOnce { get; set; } = true;

    public float Speed { get; set; } = 1;

    /// <summary>True until a clip that does not loop has reached its end.</summary>
    public bool IsPlaying => _playing.Live() != null;

    public AnimationClip? Find(string name) => Array.Find(Clips, clip => clip.Name == name) ?? (Clip.Live()?.Name == name ? Clip : null);

    public bool Play() => Play(Clip.Live() ?? Clips.FirstOrDefault());

    /// <summary>Starts a clip from its beginning; false when there is none of this name.</summary>
    public bool Play(string name) => Play(Find(name));

    /// <summary>Leaves the objects as they stand.</summary>
    public void Stop() => _playing = null;

    /// <summary>Places the objects as the default clip has them at a time in seconds, without playing.</summary>
    public void Sample(float seconds = 0)
    {
        if ((Clip.Live() ?? Clips.FirstOrDefault()).Live() is { } clip) Write(clip, seconds);
    }

    /// <summary>Places the objects as a clip has them at a time in seconds.</summary>
    public void Sample(AnimationClip clip, float seconds) => Write(clip, seconds);

    protected override void OnEnabled()
    {
        Host.Current.Animation.Add(this);
        if (PlaysAtOnce) Play();
    }

    protected override void OnDisabled() => Host.Current.Animation.Remove(this);

    void IAnimated.Advance(float seconds)
    {
        if (_playing.Live() is not { } clip) return;
        Write(clip, _time);
        if (!clip.Loop && _time >= clip.Length) _playing = null;
        _time += seconds * Speed;
    }

    private bool Play(AnimationClip? clip)
    {
        _playing = clip;
        _time = 0;
        return clip != null;
    }

    private void Write(AnimationClip clip, float seconds)
    {
        _skeleton ??= new Skeleton(Transform);
        var passes = clip.Length <= 0 ? 0 : seconds / clip.Length;
        var map = _skeleton.MapOf(clip);
        _pose.Clear(_skeleton.Count);
        _pose.Add(clip, map, clip.Loop ? passes - MathF.Floor(passes) : passes, 1);
        _pose.Finish();
        _skeleton.Write(_pose, 1);
    }
}
