namespace MultiGame;

/// <summary>A move that travels with moves of other kinds.</summary>
[Wire(0x94435AFE)]
public partial class NetActionBase;
