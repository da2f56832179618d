namespace Game;

/// <summary>The ways to the character, the bag and other screens at the lower edge.</summary>
public partial class UIShortcutWidget : UIHUD
{
    /// <summary>Asks whether to leave this place, in the words of the world.</summary>
    public void SetReturnTownPopup() => Unbuilt.Tell();

    /// <summary>Draws the dots anew.</summary>
    public void CheckIndicate() => Unbuilt.Tell();
}
