namespace Game;

/// <summary>Marks what a scene may leave out of the picture.</summary>
[Waiting("For scenes; none needs it yet.")]
public sealed partial class RenderCuller : Component;
