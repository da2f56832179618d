namespace Game;

/// <summary>Marks a motion during which nobody should aim at the character.</summary>
public sealed partial class TargetDisableState : ActivationMotionState;
