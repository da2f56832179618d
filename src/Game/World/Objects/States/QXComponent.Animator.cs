/*
 * Lets a state drive and read its character's animator. Triggers, bools and numbers are handed to
 * the SetActing methods of Owner, while SetAnimatorPlay and the reading methods reach the
 * animation itself through Animation and Animator. Both properties are worked out anew at each
 * use, so no reference outlives the character or its animation.
 */
namespace Game;

// The character decides whether this client may act; without a character or its animation nothing happens.
public partial class QXComponent
{
    public void SetAnimatorTrigger(int paramNameHash, bool isPassAuth) => Owner.Live()?.SetActingTrigger(paramNameHash, isPassAuth);

    public void ResetAnimatorTrigger(int paramNameHash) => Owner.Live()?.SetResetActingTrigger(paramNameHash);

    public void ResetAnimatorTrigger(List<int> paramNameHash) => Owner.Live()?.SetResetActingTrigger(paramNameHash);

    public void SetAnimatorBool(int paramNameHash, bool value, bool sendToNetworkImmediately, bool isPassAuth) =>
        Owner.Live()?.SetActingBool(paramNameHash, value, sendToNetworkImmediately, isPassAuth);

    public void SetAnimatorInteger(int paramNameHash, int value, bool sendToNetworkImmediately, bool isPassAuth) =>
        Owner.Live()?.SetActingInteger(paramNameHash, value, sendToNetworkImmediately, isPassAuth);

    /// <summary>
    /// Callers cannot choose isPassAuth here as they can for bools and integers; it is passed on as
    /// false.
    /// </summary>
    public void SetAnimatorFloat(int paramNameHash, float value, bool sendToNetworkImmediately) =>
        Owner.Live()?.SetActingFloat(paramNameHash, value, sendToNetworkImmediately, isPassAuth: false);

    /// <summary>
    /// False also stands for a missing character or animation, so a caller cannot tell that from a
    /// parameter that is off.
    /// </summary>
    public bool GetAnimatorBool(int paramNameHash) => Animation is { } animation && animation.GetAnimatorBool(paramNameHash);

    /// <summary>Plays a state whoever drives the character, and tells nobody.</summary>
    public void SetAnimatorPlay(int paramNameHash) => Animator?.Play(paramNameHash);

    public StateInfo? GetAnimatorCurrentState() => Animator?.CurrentState();

    public StateInfo? GetAnimatorNextState() => Animator?.NextState();

    private CharacterAnimation? Animation => Owner.Live()?.Anim.Live();

    private Animator? Animator => Animation?.BaseAnimator.Live();
}
