namespace Game;

/// <summary>Marks a picture that stands in no atlas.</summary>
public sealed partial class UseNotSpriteAtlas : Component;
