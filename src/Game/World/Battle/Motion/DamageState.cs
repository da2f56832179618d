namespace Game;

/// <inheritdoc/>
public sealed partial class DamageState : RetiredMotionState;
