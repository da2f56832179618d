namespace Game;

/// <inheritdoc/>
public sealed partial class DownState : RetiredMotionState;
