using System.Numerics;

namespace Game;

/// <summary>Lets the events of a guardian's movements happen.</summary>
public sealed partial class QXActorAnimEvent : AniEventPlayer
{
    private QXActor? _actor;

    /// <summary>The state whose events are kept back until another one is played; 0 for none.</summary>
    private int _interruptAnimState;

    public IReadOnlyList<EventObject> EventObjectList => _eventObjectList;

    protected override SceneObject? Caster => _actor.Live()?.Owner;

    /// <summary>Begins anew with the model as it is; also after each return from the pool.</summary>
    public void Refresh()
    {
        Leave();
        _animEvent = GetComponentInChildren<ActorAnimEvent>();
        _actor = GetComponentInChildren<QXActor>();
        TF = Transform;
        RemapAniEventMap();
        if (_animEvent) _animEvent.AniEventID += OnProcessAniEvent;
        if (_actor) _actor.AddOnChangeAnimationEvent(OnAnimChange, 0, 0);
    }

    public void OnAnimChange(int prevAni, int nowAni, QXActor.AnimationBlendType blendType) => _interruptAnimState = 0;

    protected override void OnCreated() => Refresh();

    protected override void OnDestroyed() => Leave();

    protected override bool Allows(AniEvent aniEvent) => !aniEvent.isHitEvent && TextHash.Of(aniEvent.animationName) != _interruptAnimState;

    protected override Vector3 ScaleAt(Transform basis) => basis.WorldScale;

    protected override bool HearsSound(out bool isForced, out bool isSurrounding)
    {
        isForced = false;
        checkSoundEvent?.Invoke(out isForced);
        isSurrounding = !isForced;
        return checkSoundEvent is not null;
    }

    private void Leave()
    {
        if (_animEvent) _animEvent.AniEventID -= OnProcessAniEvent;
        if (_actor) _actor.RemoveOnChangeAnimationEvent(OnAnimChange);
    }
}
