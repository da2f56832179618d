namespace Game;

/// <summary>Plays the states of a guardian's model, one after the other, each fading in as the one before ends.</summary>
public sealed partial class QXActor : Component
{
    public enum AnimationBlendType
    {
        Play = 0,
        Blend = 1,
        AddQueueBlend = 2,
        ClearQueueBlend = 3,
    }

    /// <param name="onNowHash">The state that is entered.</param>
    /// <param name="onPrevHash">The state that is left.</param>
    public delegate void OnAnimationChangeDelgate(int onNowHash, int onPrevHash, AnimationBlendType blendType);

    private readonly Queue<AnimationQueue> _aniQueue = [];
    private readonly List<AnimCallback> _onAniStartCallback = [];
    private AnimationQueue _nowAnimationQueue;
    private Animator? _animator;

    /// <summary>False holds the model and what waits.</summary>
    public bool IsEnable { get; private set; } = true;

    /// <summary>The state that was played last; 0 before the first.</summary>
    public int PlayStateHash { get; private set; }

    /// <param name="blendtime">The fade's share of the present state's length.</param>
    public void Play(int playState, bool blend, float blendtime)
    {
        if (playState == PlayStateHash) return;
        var blendType = blend ? AnimationBlendType.Blend : AnimationBlendType.Play;
        // A callback may add others.
        for (var i = 0; i < _onAniStartCallback.Count; i++)
            if (_onAniStartCallback[i].Concerns(playState, PlayStateHash)) _onAniStartCallback[i].callback?.Invoke(playState, PlayStateHash, blendType);
        if (_animator && blend) _animator.Fade(playState, blendtime);
        else if (_animator) _animator.Play(playState);
        PlayStateHash = playState;
    }

    /// <summary>Plays a state at once, or after those that wait already.</summary>
    public void SetAnimatoion(int playState, AnimationBlendType blendType, float blendtime, Action? start, Action? end)
    {
        if (!Enum.IsDefined(blendType)) return;
        var entry = new AnimationQueue(playState, blendtime, start, end);
        if (blendType != AnimationBlendType.AddQueueBlend) _aniQueue.Clear();
        if (blendType is AnimationBlendType.AddQueueBlend or AnimationBlendType.ClearQueueBlend)
        {
            _aniQueue.Enqueue(entry);
            return;
        }
        Play(playState, blendType == AnimationBlendType.Blend, blendtime);
        ChangeQueueData(entry);
    }

    public void ChangeQueueData(AnimationQueue newQueueData)
    {
        _nowAnimationQueue.onEnd?.Invoke();
        newQueueData.onStart?.Invoke();
        _nowAnimationQueue = newQueueData;
    }

    /// <summary>0 stands for any state.</summary>
    public void AddOnChangeAnimationEvent(OnAnimationChangeDelgate addEvent, int playNowState, int playPrevState)
    {
        var record = _onAniStartCallback.Find(known => known.onNowHash == playNowState && known.onPrevHash == playPrevState);
        if (record is null) _onAniStartCallback.Add(record = new AnimCallback { onNowHash = playNowState, onPrevHash = playPrevState });
        record.callback += addEvent;
    }

    public void RemoveOnChangeAnimationEvent(OnAnimationChangeDelgate removeEvent)
    {
        foreach (var record in _onAniStartCallback) record.callback -= removeEvent;
    }

    public void SetEnable(bool isEnable)
    {
        IsEnable = isEnable;
        if (_animator) _animator.Speed = isEnable ? 1 : 0;
    }

    public void RefreshActor() => _animator = GetComponentInChildren<Animator>();

    protected override void OnCreated() => RefreshActor();

    protected override void OnFrame()
    {
        if (!IsEnable || PlayStateHash == 0 || _animator == null || !_aniQueue.TryPeek(out var next)) return;
        var playing = _animator.CurrentState();
        if (playing.NameHash != PlayStateHash || playing.NormalizedTime < 1 - next.blendTime) return;
        _aniQueue.Dequeue();
        Play(next.state, blend: true, next.blendTime);
        ChangeQueueData(next);
    }

    /// <summary>A state that waits for its turn.</summary>
    public readonly record struct AnimationQueue(int state, float blendTime, Action? onStart, Action? onEnd);

    private sealed class AnimCallback
    {
        public int onNowHash;
        public int onPrevHash;
        public OnAnimationChangeDelgate? callback;

        public bool Concerns(int now, int previous) => (onNowHash == 0 || onNowHash == now) && (onPrevHash == 0 || onPrevHash == previous);
    }
}
