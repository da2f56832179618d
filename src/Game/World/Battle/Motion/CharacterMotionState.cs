namespace Game;

/// <summary>Keeps its character in a motion state for as long as the animator plays what carries this.</summary>
public sealed partial class CharacterMotionState : MotionState
{
    public CMState state;
    public string MotionArg = "";

    protected override void OnStateEnter(Animator animator, StateInfo state, int layer)
    {
        if (_ownerCharacter) _ownerCharacter.Stat.stateRefCount.EnterState(this.state, MotionArg);
    }

    protected override void OnStateExit(Animator animator, StateInfo state, int layer)
    {
        if (_ownerCharacter) _ownerCharacter.Stat.stateRefCount.ExitState(this.state);
    }
}
