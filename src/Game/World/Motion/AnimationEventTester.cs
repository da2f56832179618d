namespace Game;

/// <summary>For trying out a body's events: tells at which share of its clip a moment lies.</summary>
[Waiting("A tool for who builds bodies.")]
public sealed partial class AnimationEventTester : Component
{
    public string aniName = "";

    /// <summary>Seconds into the clip.</summary>
    public float eventTime;

    private Animator? _animator;
    private int _curTransitionHash;

    /// <summary>False once the clip has begun.</summary>
    public bool isPass { get; private set; }

    public float eventNormalTime { get; private set; }

    protected override void OnStarted()
    {
        isPass = true;
        _animator = GetComponent<CharacterAnimation>().Live()?.BaseAnimator;
    }

    protected override void OnFrame()
    {
        if (_animator == null || !_animator.ActiveAndEnabled) return;
        var state = _animator.CurrentState();
        var clips = _animator.CurrentClips();
        if (state.Length <= 0 || clips.IsEmpty || state.PathHash == _curTransitionHash) return;
        _curTransitionHash = state.PathHash;
        if (clips[0].Name != aniName) return;
        isPass = false;
        eventNormalTime = eventTime / state.Length;
    }
}
