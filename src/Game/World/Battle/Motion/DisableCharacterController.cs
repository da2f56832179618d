namespace Game;

/// <inheritdoc/>
public sealed partial class DisableCharacterController : RetiredMotionState;
