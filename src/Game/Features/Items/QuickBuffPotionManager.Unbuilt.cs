namespace Game;

/// <summary>Drinks the potions that the player chose.</summary>
public static partial class QuickBuffPotionManager
{
    public static void AppearHUDBuffItemWidget(bool isAppear) => Unbuilt.Tell();

    /// <summary>Shows or hides the row of buff potions.</summary>
    public static void ActiveHUDBuffItemWidget(bool isActive) => Unbuilt.Tell();
}
