namespace Game;

/// <summary>A character in the world.</summary>
public partial class Commander;
