namespace Game;

/// <summary>Lets a player whose character has fallen in a field stand up again.</summary>
public partial class UIHuntingFieldReviveHUD : UIHUD
{
    public void SetReviveWidgetInfo(Commander Owner, int needCash, eCostType costType) => Unbuilt.Tell();
}
