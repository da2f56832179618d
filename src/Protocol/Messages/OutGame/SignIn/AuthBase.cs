namespace OutGame;

/// <summary>What a player signs in with; each provider has a class of its own.</summary>
[Wire(0x658BB5F1)]
public partial class AuthBase;
