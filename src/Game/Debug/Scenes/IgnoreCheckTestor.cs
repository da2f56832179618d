namespace Game;

/// <summary>Marks what checks of a test scene pass over.</summary>
public sealed partial class IgnoreCheckTestor : Component;
