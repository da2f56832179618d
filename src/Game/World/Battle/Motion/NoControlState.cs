namespace Game;

/// <inheritdoc/>
public sealed partial class NoControlState : RetiredMotionState;
