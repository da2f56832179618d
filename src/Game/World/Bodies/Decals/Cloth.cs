namespace Game;

/// <summary>Marks what hangs as cloth. Our bodies bring the swing of their cloth with their movements, so nothing is worked out here.</summary>
[Waiting("For bodies; none needs it yet.")]
public sealed partial class Cloth : Component;
