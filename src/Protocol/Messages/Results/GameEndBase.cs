namespace MultiGame;

/// <summary>The end of a game; each mode has a class of its own.</summary>
[Wire(0x8FD2B579)]
public partial class GameEndBase;
