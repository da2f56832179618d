namespace Game;

/// <summary>The potions that the player can drink from the page over the world.</summary>
public static partial class QuickBuffPotionManager
{
    public static void AppearHUDBuffItemWidget(bool isAppear) => Unbuilt.Tell();
}
