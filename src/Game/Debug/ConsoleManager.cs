namespace Game;

/// <summary>The developer console and its commands.</summary>
public sealed partial class ConsoleManager : GlobalManager;
