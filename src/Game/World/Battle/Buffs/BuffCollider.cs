namespace Game;

/// <summary>Marks where a buff takes hold of characters.</summary>
public partial class BuffCollider : Component;
