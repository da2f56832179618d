namespace MultiGame;

/// <summary>A hired member of a party.</summary>
[Wire(0x72154218)]
public partial class NetMercenary : NetCharacter;
