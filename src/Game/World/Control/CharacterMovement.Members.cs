namespace Game;

/// <summary>How a character moves.</summary>
public partial class CharacterMovement : CharacterModule;
