namespace Game;

/// <summary>Takes the hits.</summary>
public partial class BodyCollider : Component;
