namespace Game;

/// <summary>Marks where an aiming arrow may lie.</summary>
public sealed partial class ArrowZone : Component;
