namespace Game;

/// <summary>Names the area that the player has come to.</summary>
public partial class UIZoneSignHUD : UIHUD
{
    public void Open() => Unbuilt.Tell();

    public void Close(bool isImmediately) => Unbuilt.Tell();
}
