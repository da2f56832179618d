namespace Game;

/// <inheritdoc/>
public sealed partial class DamageImmuneState : RetiredMotionState;
