namespace Game;

/// <summary>Ends a motion that waits for a hit: as soon as one has landed, or when its time is over.</summary>
public sealed partial class HitSuccessJudgment : MotionState
{
    /// <summary>Seconds; 0 waits for a hit alone.</summary>
    public float delayTime;
    public string castingEndTriggerName = "";

    private float _remainCastingTime;
    private bool _isDirty;

    protected override void OnStateEnter(Animator animator, StateInfo state, int layer) => (_isDirty, _remainCastingTime) = (false, delayTime);

    protected override void OnStateUpdate(Animator animator, StateInfo state, int layer)
    {
        if (_ownerCharacter == null || _isDirty) return;
        if (!_ownerCharacter.Battle.HasAttackHitSucceeded)
        {
            if (_remainCastingTime <= 0) return;
            _remainCastingTime -= Clock.Delta;
            if (_remainCastingTime > 0) return;
        }
        animator.SetTrigger(TextHash.Of(castingEndTriggerName));
        _isDirty = true;
    }
}
