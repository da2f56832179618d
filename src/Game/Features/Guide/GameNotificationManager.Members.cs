namespace Game;

public static partial class GameNotificationManager
{
    public static void UpdateMissionRefreshInfo(bool value) => Unbuilt.Tell();

    public static void UpdateShopNotification() => Unbuilt.Tell();

    /// <summary>Begins with the records of a character.</summary>
    public static void Initialize() => Unbuilt.Tell();
}
