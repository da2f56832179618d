namespace Game;

/// <summary>The day clock.</summary>
public sealed partial class QXTimeManager : GlobalManager;
