namespace Game;

/// <inheritdoc/>
public sealed partial class KnockBackState : RetiredMotionState;
