namespace Game;

/// <summary>Walks to a prop and uses it.</summary>
public sealed partial class AutoInteractPropManager : GlobalManager;
