using System.Numerics;

namespace Game;

public abstract partial class AniEventPlayer
{
    private readonly List<FxRoot> _begun = [];

    /// <summary>Copies the event's effect or sound to its place.</summary>
    public virtual RecycleObject? CreateEventGameObject(AniEvent? aniEvent)
    {
        if (aniEvent?.eventObject == null || Global.Instance == null) return null;
        var (basis, position) = PlaceOf(aniEvent);
        var rotation = basis.WorldRotation * Rotation.FromEuler(aniEvent.localRotation);
        var parent = aniEvent.isPersistentParent ? basis : null;
        var started = aniEvent.aniEventType == AniEventType.SoundAsset
            ? PlaySound(aniEvent, position, rotation, parent)
            : Global.RecycleManager.GetInstance(aniEvent.eventObject, position, rotation, parent, activate: false);
        if (started == null) return null;

        if (aniEvent.oneTimeLifeTime > 0) started.OneTimeLifeTime = aniEvent.oneTimeLifeTime;
        started.TF.LocalScale = aniEvent.isPersistentParent ? aniEvent.localScale : aniEvent.localScale * ScaleAt(basis);
        if (Caster) started.GetComponent<FxRoot>().Live()?.SetFxCaster(Caster);
        started.GO.SetActive(true);
        return started;
    }

    /// <summary>Switches an object of the body on or off.</summary>
    public virtual SceneObject? ActivateEventGameObject(AniEvent? aniEvent)
    {
        var eventObject = aniEvent?.eventObject;
        if (eventObject == null) return null;
        if (!aniEvent!.isActivation)
        {
            eventObject.SetActive(false);
            return eventObject;
        }
        if (aniEvent.resetWhenActivation) eventObject.SetActive(false);
        eventObject.SetActive(true);
        eventObject.GetComponentsInChildren(_begun);
        foreach (var effect in _begun) effect.ResetAge();
        return eventObject;
    }

    /// <summary>How large a copy is that stands by itself.</summary>
    protected abstract Vector3 ScaleAt(Transform basis);

    /// <summary>Asks the owner whether the sound is forced, and whether it belongs to what happens around the player; false for silence.</summary>
    protected abstract bool HearsSound(out bool isForced, out bool isSurrounding);

    /// <summary>The named place of the body; else the body itself, where its movement has carried it.</summary>
    private (Transform Basis, Vector3 Position) PlaceOf(AniEvent aniEvent)
    {
        var offset = aniEvent.localPosition;
        if (aniEvent.parentTransform.Live() is { } place) return (place, place.ToWorld(offset));
        if (aniEvent.isPersistentParent || _animEvent.Live()?.motionRootTransform.Live() is not { } moved) return (TF, TF.ToWorld(offset));
        return (TF, moved.Position with { Y = TF.Position.Y } + TF.DirectionToWorld(offset));
    }

    private RecycleObject? PlaySound(AniEvent aniEvent, Vector3 position, Quaternion rotation, Transform? parent)
    {
        if (!HearsSound(out var isForced, out var isSurrounding)) return null;
        var sound = Global.SoundManager.Play(aniEvent.eventObject, position, rotation, parent, isForced, isSurrounding);
        if (sound && aniEvent.isSoundLoop) Loop(sound);
        return sound;
    }

    /// <summary>Until somebody ends it. The next user of the copy hears it once again.</summary>
    private static void Loop(RecycleObject sound)
    {
        var lifeTime = sound.lifeTime;
        var sources = sound.GO.GetComponentsInChildren<AudioSource>().FindAll(source => !source.Loop);
        sound.lifeTime = -1;
        foreach (var source in sources) source.Loop = true;
        sound.OnDestroyCallback += EndLoop;

        void EndLoop(RecycleObject _)
        {
            sound.lifeTime = lifeTime;
            foreach (var source in sources) source.Loop = false;
        }
    }
}
