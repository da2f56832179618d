namespace MultiGame;

/// <summary>A character that no player fights.</summary>
[Wire(0x78BF237A)]
public partial class NetNPC : NetCharacter;
