namespace Game;

/// <summary>Marks when a motion may turn the character.</summary>
public sealed partial class AttackDirectingState : ActivationMotionState
{
    public float attackDirectingAngleSpeed;
}
