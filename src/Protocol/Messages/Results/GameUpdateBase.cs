namespace MultiGame;

/// <summary>How far a game has come; each mode has a class of its own.</summary>
[Wire(0xCE477AC0)]
public partial class GameUpdateBase;
