namespace Game;

/// <summary>The pose of a stroke.</summary>
public partial class AttackState : MotionState;
