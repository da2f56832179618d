namespace Game;

public static partial class GameNotificationManager
{
    public static void UpdateMissionRefreshInfo(bool value) => Unbuilt.Tell();

    public static void UpdateShopNotification() => Unbuilt.Tell();
}
