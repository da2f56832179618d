namespace Game;

/// <summary>The map of the surroundings in the corner of the screen.</summary>
public partial class UIMinimapWidget : UIHUD
{
    /// <summary>Shows a character by its present side.</summary>
    public void UpdateIconSprite(Commander? commander_) => Unbuilt.Tell();
}
