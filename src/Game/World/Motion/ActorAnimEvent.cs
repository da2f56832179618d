namespace Game;

/// <summary>
/// Stands beside a model's animator, watches which clips play and raises the events of its table as their moments pass.
/// </summary>
public sealed partial class ActorAnimEvent : Component
{
    private const string ProcessAniEvent = "OnProcessAniEvent";
    private const string AnimationEvent1Int = "OnAnimationEvent1Int";
    private const string AnimationEvent1Float = "OnAnimationEvent1Float";
    private const string AnimationEvent0String = "OnAnimationEvent0String";
    private const string AnimationEvent1String = "OnAnimationEvent1String";

    /// <summary>The animation moved the body; <see cref="Animator.DeltaPosition"/> tells how far.</summary>
    public Action? MoveEvent;

    /// <summary>Takes the event's id and gives the object that it started.</summary>
    public Func<int, EngineObject?>? AniEventID;
    public Action<AniEvent>? AniEvent1Int;
    public Action<AniEvent>? AniEvent1Float;
    public Action<AniEvent>? AniEvent0String;
    public Action<AniEvent>? AniEvent1String;

    public ActorAniEventTable? _animTable;

    /// <summary>What the clips move; the model's "Bip001" unless the template says otherwise.</summary>
    public Transform? motionRootTransform;

    private readonly Dictionary<int, List<AniEvent>> _animEventMap = [];
    private Animator? _animator;

    /// <summary>The second that each clip had reached in the last frame; what did not play then begins anew.</summary>
    private Dictionary<int, float> _animClipPlayTime = [];
    private Dictionary<int, float> _nextPlayTime = [];

    public List<AniEvent>? GetAnimTable() => _animTable.Live()?.aniEvents;

    public void ClearEvent()
    {
        MoveEvent = null;
        AniEventID = null;
        AniEvent1Int = AniEvent1Float = AniEvent0String = AniEvent1String = null;
    }

    /// <summary>Raises what lies between two moments of a clip. A second moment before the first means that the clip began again.</summary>
    public void FireAniEvent(int animHash, float animLength, float prevTime, float curTime)
    {
        if (!_animEventMap.TryGetValue(animHash, out var events)) return;
        if (prevTime <= curTime)
        {
            FireBetween(events, prevTime, curTime);
            return;
        }
        FireBetween(events, prevTime, MathF.BitIncrement(animLength));
        FireBetween(events, 0, curTime % animLength);
    }

    public void FireAniEvent(AniEvent aniEvent)
    {
        switch (aniEvent.eventFunctionName)
        {
            case ProcessAniEvent:
                AniEventID?.Invoke(aniEvent.eventID);
                break;
            case AnimationEvent1Int:
                AniEvent1Int?.Invoke(aniEvent);
                break;
            case AnimationEvent1Float:
                AniEvent1Float?.Invoke(aniEvent);
                break;
            case AnimationEvent0String:
                AniEvent0String?.Invoke(aniEvent);
                break;
            case AnimationEvent1String:
                AniEvent1String?.Invoke(aniEvent);
                break;
        }
    }

    protected override void OnCreated()
    {
        if (motionRootTransform == null) motionRootTransform = Utility.FindChildByName(Transform, "Bip001");
        foreach (var aniEvent in GetAnimTable() ?? []) File(aniEvent);
        _animator = GetComponent<Animator>();
        if (_animator == null) return;
        _animator.FiresEvents = false;
        _animator.RootMoved += OnRootMoved;
    }

    protected override void OnLateFrame()
    {
        if (_animator == null || _animEventMap.Count == 0) return;
        _nextPlayTime.Clear();
        FollowClips(_animator.CurrentClips(), _animator.CurrentState().NormalizedTime);
        if (_animator.InFade()) FollowClips(_animator.NextClips(), _animator.NextState().NormalizedTime);
        (_animClipPlayTime, _nextPlayTime) = (_nextPlayTime, _animClipPlayTime);
    }

    protected override void OnDestroyed()
    {
        if (_animator) _animator.RootMoved -= OnRootMoved;
    }

    private void File(AniEvent aniEvent)
    {
        var clip = TextHash.Of(aniEvent.animationName);
        if (!_animEventMap.TryGetValue(clip, out var events)) _animEventMap.Add(clip, events = []);
        events.Add(aniEvent);
    }

    private void OnRootMoved() => MoveEvent?.Invoke();

    private void FollowClips(ReadOnlySpan<AnimationClip> clips, float normalizedTime)
    {
        foreach (var clip in clips)
        {
            if (!_animEventMap.ContainsKey(clip.NameHash) || _nextPlayTime.ContainsKey(clip.NameHash)) continue;
            var time = normalizedTime * clip.Length;
            if (clip.Loop) time %= clip.Length;
            _nextPlayTime.Add(clip.NameHash, time);
            FireAniEvent(clip.NameHash, clip.Length, _animClipPlayTime.GetValueOrDefault(clip.NameHash), time);
        }
    }

    private void FireBetween(List<AniEvent> events, float from, float before)
    {
        foreach (var aniEvent in events)
            if (aniEvent.eventTime >= from && aniEvent.eventTime < before) FireAniEvent(aniEvent);
    }
}
