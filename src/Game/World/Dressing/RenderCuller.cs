namespace Game;

/// <summary>Marks what a scene may leave out of the picture.</summary>
public sealed partial class RenderCuller : Component;
