namespace Game;

/// <summary>Behaviours cannot be disabled any more: controllers that still carry this are told of.</summary>
public sealed partial class BehaviourDisableState : ActivationMotionState
{
    protected override void OnStateEnter(Animator animator, StateInfo state, int layer) =>
        Log.Error($"{_ownerCharacter.Live()?.DisplayName}: {nameof(BehaviourDisableState)} is still in use.");
}
