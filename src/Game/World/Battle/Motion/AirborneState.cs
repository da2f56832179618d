namespace Game;

/// <inheritdoc/>
public sealed partial class AirborneState : RetiredMotionState;
