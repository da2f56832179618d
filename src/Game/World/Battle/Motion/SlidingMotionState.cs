namespace Game;

/// <summary>A motion that holds the character's feet, but for a part in which it may let them walk.</summary>
public abstract partial class SlidingMotionState : ActivationMotionState
{
    public bool useMoveAction;
    public float moveSpeed = 3;

    /// <summary>The part of the motion, 0 to 1.</summary>
    public float moveStartTime;
    public float moveEndTime = 0.7f;

    protected override void OnStateEnter(Animator animator, StateInfo state, int layer)
    {
        CountEnter();
        if (_ownerCharacter) Hold(true, 0);
    }

    protected override void OnStateUpdate(Animator animator, StateInfo state, int layer)
    {
        if (!useMoveAction || _ownerCharacter == null) return;
        var isMoving = state.NormalizedTime >= moveStartTime && state.NormalizedTime <= moveEndTime;
        Hold(!isMoving, isMoving ? moveSpeed : 0);
    }

    protected override void OnStateExit(Animator animator, StateInfo state, int layer)
    {
        base.OnStateExit(animator, state, layer);
        if (_ownerCharacter == null) return;
        _ownerCharacter.Movement.ActionMoveSpeed = 0;
        _ownerCharacter.Battle.RefreshMovementLock();
    }

    protected void Hold(bool isHeld, float speed)
    {
        var movement = _ownerCharacter!.Movement;
        (movement.LockMovement, movement.ActionMoveSpeed) = (isHeld, speed);
    }
}
