namespace Game;

/// <summary>What a buff does.</summary>
public partial class BuffInfo;
