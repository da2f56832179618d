namespace Game;

/// <summary>The stick and the buttons with which the player plays.</summary>
public partial class IngameControlWidget : UIHUD
{
    public void ReleaseAllButtons() => Unbuilt.Tell();
}
