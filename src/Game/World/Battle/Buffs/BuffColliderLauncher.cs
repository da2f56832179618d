namespace Game;

/// <summary>Marks what sends such a place out.</summary>
public partial class BuffColliderLauncher : Component;
