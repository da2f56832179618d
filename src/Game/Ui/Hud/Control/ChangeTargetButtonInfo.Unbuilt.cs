namespace Game;

/// <summary>Chooses whom the character and the camera look at.</summary>
public partial class ChangeTargetButtonInfo : Component;
