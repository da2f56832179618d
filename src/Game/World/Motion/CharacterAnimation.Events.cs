/*
 * Decides which events of a body's movements may start something, and lets go of what they started
 * once their clip is over. The base player asks Allows first, then CreateEventGameObject, and for
 * sounds HearsSound. What was started waits in _eventObjectList, which
 * ClearEventObjectWhenAnimChanged thins out by the clips now playing.
 */
using System.Numerics;
using MultiGame;

namespace Game;

public sealed partial class CharacterAnimation
{
    /// <summary>The share of its effect distance within which a body's movements start anything.</summary>
    private const float EffectDistanceRatio = 0.8f;

    /// <summary>Fills the pools with what the controller's movements will start.</summary>
    public void Preload()
    {
        // Events that only name their asset by path are passed over; OnProcessAniEvent loads those
        // when they happen.
        foreach (var aniEvent in _animEvent.Live()?.GetAnimTable() ?? [])
            if (aniEvent.isAssetEventObject && aniEvent.eventObject && HasAnimationClip(aniEvent.animationName))
                Global.RecycleManager.Preload(aniEvent.eventObject);
    }

    public bool HasAnimationClip(string name)
    {
        if (!IsAnimatorReady) return false;
        foreach (var clip in BaseAnimator!.Controller!.Clips)
            if (clip.Name == name) return true;
        return false;
    }

    /// <summary>When the movement of an attack comes to its first blow, in seconds, and how far it has carried the body onwards by then.</summary>
    public (float Seconds, float Travel)? FindBlow(string trigger)
    {
        if (!IsAnimatorReady || _animEvent.Live()?.GetAnimTable() is not { } events) return null;
        foreach (var aniEvent in events)
        {
            // The call's argument must repeat the clip's name: on clip "Slash",
            // "ActivateAttack,Slash" counts and "ActivateAttack,Other" does not. The first match
            // in table order wins, whatever its time.
            if (aniEvent.animationName != trigger || aniEvent.Call is not ("ActivateAttack" or "ActivateBorrowedAttack" or "ActivateSkill", var blow) || blow != trigger) continue;
            foreach (var clip in BaseAnimator!.Controller!.Clips)
                if (clip.Name == trigger) return (aniEvent.eventTime, TravelAt(clip, aniEvent.eventTime) * BaseAnimator.BodySize);
        }
        return null;
    }

    /// <summary>
    /// Null here also means that OnProcessAniEvent remembers nothing for this event.
    /// </summary>
    public override RecycleObject? CreateEventGameObject(AniEvent? aniEvent) =>
        CreateEventObjectEnable && _actor && _actor.IsInEffectDistance(EffectDistanceRatio) ? base.CreateEventGameObject(aniEvent) : null;

    /// <summary>A copy that stays with the body.</summary>
    public RecycleObject? CreateAddonGameObject(SceneObject? eventObject) =>
        Host.GameRuns ? Global.RecycleManager.GetInstance(eventObject, TF, activate: true) : null;

    /// <summary>Lets go of what belongs to movements that are over.</summary>
    public void ClearEventObjectWhenAnimChanged()
    {
        if (BaseAnimator == null) return;
        var clips = BaseAnimator.NextClips();
        // During a fade only the incoming clips count, so objects of the outgoing one are released
        // as the fade begins.
        if (clips.IsEmpty) clips = BaseAnimator.CurrentClips();
        // Closes the gaps in place: of A, B, C with B over, C moves to index 1 and the tail from 2
        // is cut.
        var kept = 0;
        for (var i = 0; i < _eventObjectList.Count; i++)
        {
            var eventObject = _eventObjectList[i];
            if (eventObject.IsAlive && IsAmong(clips, eventObject._animationName)) _eventObjectList[kept++] = eventObject;
            else if (eventObject._destroyWhenAniFinish) eventObject.End();
        }
        _eventObjectList.RemoveRange(kept, _eventObjectList.Count - kept);
    }

    public void OnEventGameObjectDestroyed(RecycleObject recycleObject) { }

    /// <summary>
    /// No check set counts as permission, since null is not false.
    /// </summary>
    protected override bool Allows(AniEvent aniEvent) => checkAniEvent?.Invoke(aniEvent) != false && (IsHitting || !aniEvent.isHitEvent);

    protected override Vector3 ScaleAt(Transform basis) => EventObjectScale;

    protected override bool HearsSound(out bool isForced, out bool isSurrounding)
    {
        (isForced, isSurrounding) = (false, false);
        if (checkSoundEvent is null) return false;
        var owner = checkSoundEvent(out isForced);
        isSurrounding = !isForced && owner == eObjectType.PLAYER;
        return true;
    }

    /// <summary>
    /// The frame is rounded down and held to the last one: 0.5 seconds at 30 frames gives index 15,
    /// or 9 if only ten positions exist.
    /// </summary>
    private static float TravelAt(AnimationClip clip, float seconds) =>
        clip.RootPositions is { Length: > 0 } way ? way[Math.Min(way.Length - 1, (int)(seconds * clip.FramesPerSecond))].Z : 0;

    private static bool IsAmong(ReadOnlySpan<AnimationClip> clips, string name)
    {
        foreach (var clip in clips)
            if (clip.Name == name) return true;
        return false;
    }
}
