namespace Game;

/// <summary>The own character's level, health and rank.</summary>
public partial class UIPlayerHUD : UIHUD
{
    /// <summary>Shows the VIP level as it is now.</summary>
    public void SetVIPInfo() => Unbuilt.Tell();
}
