namespace Game;

/// <summary>The version check that runs before everything else.</summary>
public sealed partial class AppVerifying : Component;
