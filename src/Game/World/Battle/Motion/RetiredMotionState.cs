namespace Game;

/// <summary>A behaviour that does nothing any more, but that controllers may still carry: it says so.</summary>
public abstract partial class RetiredMotionState : ActivationMotionState
{
    protected override void OnStateEnter(Animator animator, StateInfo state, int layer)
    {
        base.OnStateEnter(animator, state, layer);
        DeleteStateData(animator, state);
    }
}
