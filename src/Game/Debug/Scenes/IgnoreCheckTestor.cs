namespace Game;

/// <summary>Marks what checks of a test scene pass over.</summary>
[Waiting("Developers put it into scenes of their own.")]
public sealed partial class IgnoreCheckTestor : Component;
