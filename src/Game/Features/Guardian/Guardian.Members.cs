namespace Game;

/// <summary>The guardian that walks beside a player.</summary>
public partial class Guardian : Component;
