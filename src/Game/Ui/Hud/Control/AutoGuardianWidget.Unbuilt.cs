namespace Game;

/// <summary>Lets the guardian use its skill by itself.</summary>
public partial class AutoGuardianWidget : Component;
