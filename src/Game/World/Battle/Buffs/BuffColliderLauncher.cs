namespace Game;

/// <summary>Marks what sends such a place out.</summary>
[Waiting("The service decides whom a blow meets.")]
public partial class BuffColliderLauncher : Component;
