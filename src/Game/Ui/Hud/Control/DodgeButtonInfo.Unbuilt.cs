namespace Game;

/// <summary>Shows how often the character can still dodge.</summary>
public partial class DodgeButtonInfo : UIControlButtonInfo
{
    /// <summary>The character dodges.</summary>
    public void SetDodge() => Unbuilt.Tell();
}
