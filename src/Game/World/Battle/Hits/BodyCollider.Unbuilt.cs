namespace Game;

/// <summary>Takes the hits for a character.</summary>
public partial class BodyCollider : QXBodyColliderBase;
