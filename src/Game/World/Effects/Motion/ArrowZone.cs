namespace Game;

/// <summary>Marks where an aiming arrow may lie.</summary>
[Waiting("For effects; none needs it yet.")]
public sealed partial class ArrowZone : Component;
