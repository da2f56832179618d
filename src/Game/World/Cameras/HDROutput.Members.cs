namespace Game;

/// <summary>The effects over a camera's picture.</summary>
public partial class HDROutput : Component;
