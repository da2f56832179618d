namespace Game;

/// <summary>Lets a player whose character has fallen stand up again.</summary>
public partial class UIReviveWidget : UIHUD
{
    public void SetReviveWidgetInfo(Commander owner, int needCash) => Unbuilt.Tell();
}
