namespace Game;

/// <inheritdoc/>
public sealed partial class DownIdle : RetiredMotionState;
