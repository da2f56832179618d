using Game;

namespace AI;

// What the steps of a tree ask of a mind.
public sealed partial class AIController
{
    public Commander? TargetCharacter
    {
        get => owner.Live()?.TargetCharacter;
        set
        {
            if (owner) owner.SetTargetCharacter(value, lookAt: false, attachedFx: false);
        }
    }

    /// <summary>As near as this the character runs up to its target.</summary>
    public float TracingValidMinDistance { get; set; }

    /// <summary>The stroke with which it begins.</summary>
    public Attack? FirstAttack => owner.Live()?.Battle.FindAttack(FirstStroke);

    /// <summary>Makes that the measure of how near the character must come.</summary>
    public void MeasureReach() => TracingValidMinDistance = ReachOf(FirstAttack, BareReach);

    public void StopTracing()
    {
        if (owner) owner.Movement.StopMoving();
    }

    public void PlayAnimationForTrigger(string TriggerName)
    {
        if (owner) owner.SetActingTrigger(TextHash.Of(TriggerName), isPassAuth: false);
    }

    public bool HasAnimationState(int stateId) => Animator?.HasState(stateId) == true;

    /// <summary>The state plays, and has not yet been repeated for as many times as it has seconds.</summary>
    public bool IsFinishAnimaiton(string stateName) =>
        Animator?.CurrentState() is { } state && state.IsName(stateName) && state.Length > state.NormalizedTime;

    private Animator? Animator => owner.Live()?.Anim?.BaseAnimator.Live();
}
