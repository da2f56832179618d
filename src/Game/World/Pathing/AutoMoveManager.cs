namespace Game;

/// <summary>Walks the player's character to a place, across zones when need be.</summary>
public sealed partial class AutoMoveManager;
