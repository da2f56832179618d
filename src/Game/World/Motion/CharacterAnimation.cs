using System.Numerics;

namespace Game;

/// <summary>
/// Through it the game moves a character's body: it plays states, sets what steers them, tells of new ones, and lets the movements'
/// events happen.
/// </summary>
public sealed partial class CharacterAnimation : AniEventPlayer
{
    /// <summary>The function by which events are led here.</summary>
    public static string aniEventMethodName = "OnProcessAniEvent";

    private ActorObject? _actor;
    private LocalTransformRestorer[] _localTrasnformRestorers = [];

    /// <summary>True while an attack has just landed; hit events happen only then.</summary>
    public bool IsHitting { get; set; } = true;

    /// <summary>How large effects are that stand by themselves.</summary>
    public Vector3 EventObjectScale { get; set; } = Vector3.One;

    /// <summary>This client decides what the character does.</summary>
    public bool HasAuthority { get; set; }

    /// <summary>False for a body whose movements start nothing.</summary>
    public bool CreateEventObjectEnable { get; set; } = true;

    /// <summary>The character's size.</summary>
    public float ScaleFactor { get; set; } = 1;

    public AnimationController? CurrentController { get; private set; }

    public Animator? BaseAnimator { get; set; }

    public bool IsInitializeAnimator { get; set; }

    public LocalTransformRestorer[] LocalTrasnformRestorers => _localTrasnformRestorers;

    protected override SceneObject? Caster => _actor.Live()?.Owner;

    public void SetOwner(ActorObject actor) => _actor = actor;

    /// <summary>Takes over a model's animator.</summary>
    /// <param name="pathController">The controller's key; empty for the one that was set before, or the model's own.</param>
    public void Init(Animator? animator, ActorAnimEvent? animEvent, string pathController)
    {
        LeaveEvents();
        BaseAnimator = animator;
        _animEvent = animEvent;
        IsInitializeAnimator = true;
        IsHitting = false;
        RemapAniEventMap();
        SetAnimatorController(pathController);
        InitializeAnimatorParams(BaseAnimator);
        InitializeAnimator();
        Preload();
        if (_animEvent) _animEvent.AniEventID += OnProcessAniEvent;
        InitializeSyncTargetParams();
        if (BaseAnimator) BaseAnimator.UsesRootMotion = true;
    }

    public void Initialize() => InitializeAnimator();

    public void ActivateLocalTransformRestorers()
    {
        foreach (var restorer in _localTrasnformRestorers)
            if (restorer) restorer.RestoreLocalTransform();
    }

    protected override void OnCreated()
    {
        TF = Transform;
        _localTrasnformRestorers = [.. Owner.GetComponentsInChildren<LocalTransformRestorer>()];
    }

    protected override void OnFrame()
    {
        if (!IsAnimatorRunning || !Global.IsInGame || _actor == null) return;
        if (!HasAnimStateChanged(out var stateFullHash, out var stateHash, out var normalizedTime)) return;
        ClearEventObjectWhenAnimChanged();
        if (HasAuthority) _actor.AnimStateChangeCallBack?.Invoke(stateFullHash, stateHash, normalizedTime);
    }

    protected override void OnDestroyed() => LeaveEvents();

    private void LeaveEvents()
    {
        if (_animEvent) _animEvent.AniEventID -= OnProcessAniEvent;
    }
}
