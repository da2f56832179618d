namespace Game;

public static partial class GameNotificationManager
{
    /// <summary>A VIP reward waits.</summary>
    public static bool ShowVIPNotification() => false;
}
