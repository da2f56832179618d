namespace Game;

/// <summary>Shows how often the character can still dodge.</summary>
public partial class DodgeButtonInfo : UIControlButtonInfo;
