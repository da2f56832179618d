namespace Game;

/// <inheritdoc/>
public sealed partial class UnmovableState : RetiredMotionState;
