namespace Game;

/// <summary>Drinks the potions that the player chose.</summary>
public static partial class QuickBuffPotionManager
{
    public static void AppearHUDBuffItemWidget(bool isAppear) => Unbuilt.Tell();
}
