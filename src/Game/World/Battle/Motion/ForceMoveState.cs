namespace Game;

/// <inheritdoc/>
public sealed partial class ForceMoveState : RetiredMotionState;
