namespace Game;

/// <summary>Marks a picture that stands in no atlas.</summary>
[Waiting("For scenes; none needs it yet.")]
public sealed partial class UseNotSpriteAtlas : Component;
