namespace Game;

/// <summary>Tells how firmly the character stands in a motion: only a blow from a higher one makes it flinch.</summary>
public sealed partial class MotionLayer : MotionState
{
    public int motionLayer;

    protected override void OnStateEnter(Animator animator, StateInfo state, int layer)
    {
        if (_ownerCharacter) _ownerCharacter.Battle.MotionLayer = motionLayer;
    }
}
