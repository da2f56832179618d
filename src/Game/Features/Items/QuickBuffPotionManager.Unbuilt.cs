namespace Game;

/// <summary>Drinks the potions that the player chose.</summary>
public static partial class QuickBuffPotionManager
{
    public static void AppearHUDBuffItemWidget(bool isAppear) => Unbuilt.Tell();

    /// <summary>Shows or hides the row of buff potions.</summary>
    public static void ActiveHUDBuffItemWidget(bool isActive) => Unbuilt.Tell();

    /// <summary>The potions, or the places of the quick ones, have changed.</summary>
    public static Action? OnRefreshBuffItem { get => null; set => Unbuilt.Tell(); }

    /// <summary>Counts the potions in the bag anew.</summary>
    /// <param name="isInit">Also takes what was kept of the quick places.</param>
    public static void RefreshBuffItem(bool isInit) => Unbuilt.Tell();

    /// <summary>The quick place that holds a potion; -1 for none.</summary>
    public static UseBuffItemData? FindUseBuffItemData(int itemId, out int slotIndex)
    {
        slotIndex = -1;
        return Unbuilt.Answer<UseBuffItemData?>(null);
    }

    public static void UseBuffPotion(int itemId, int index) => Unbuilt.Tell();
}
