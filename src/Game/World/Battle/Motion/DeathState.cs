namespace Game;

/// <inheritdoc/>
public sealed partial class DeathState : RetiredMotionState;
