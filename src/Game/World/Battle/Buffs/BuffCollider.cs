namespace Game;

/// <summary>Marks where a buff takes hold of characters.</summary>
[Waiting("The service decides whom a blow meets.")]
public partial class BuffCollider : Component;
