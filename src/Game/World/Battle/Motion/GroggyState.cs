namespace Game;

/// <inheritdoc/>
public sealed partial class GroggyState : RetiredMotionState;
