/*
 * Answers calls with empty bodies, so a message sent to the part finds a receiver and changes
 * nothing. A subclass can react by overriding the OnAnimationEvent methods.
 */
namespace Game;

/// <summary>Takes the messages of a body's movements on a part that has nothing to do with them.</summary>
[Waiting("For bodies; none needs it yet.")]
public partial class CharacterPartAnimator : Component
{
    public void UpdateAttackDirection() { }

    public void ActivateRandomDodge() { }

    public void SetForceRotatingToTargetRemainTime(float sustainTime) { }

    public void SetProvokeRotatingTime(float sustainTime) { }

    public void ActivateAttack(string triggerName) { }

    public void ExplodeAttack(string triggerName) { }

    public void ActivateSkill(string triggerName) { }

    public void SetTimeStop(float sustainTime) { }

    public void StiffenEffect(float sustainTime) { }

    public void SlowTime(string parameter) { }

    public void PlayCameraAnimation(string triggerName) { }

    public void CameraShakePosRotTimeDist(string parameters) { }

    public void SetTimeStopOthers(float sustainTime) { }

    public void ReviveCastingComplete() { }

    public void AddWarningMessageText(string text) { }

    public void AddNoticeMessageText(string text) { }

    /// <summary>
    /// The parameter arrives as text, even in OnAnimationEvent1Float, so an override has to parse a
    /// number itself.
    /// </summary>
    public virtual void OnAnimationEvent(string parameters) { }

    public virtual void OnAnimationEvent1Float(string parameters) { }

    public virtual void OnAnimationEvent1String(string parameters) { }

    /// <summary>
    /// CharacterRoot.aniEventMethodName holds this method's name as a string, so renaming one means
    /// renaming the other. Null is returned whatever the event's ID.
    /// </summary>
    public object? OnProcessAniEvent(int eventID) => null;
}
