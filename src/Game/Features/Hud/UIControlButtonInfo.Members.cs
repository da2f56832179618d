namespace Game;

/// <summary>A button of the battle controls.</summary>
public partial class UIControlButtonInfo : Component;
