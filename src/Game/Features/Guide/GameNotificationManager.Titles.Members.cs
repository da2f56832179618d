namespace Game;

public static partial class GameNotificationManager
{
    /// <summary>These titles have run out.</summary>
    public static void RemoveTitleInfo(List<Player.TitleInfo> removeTitleList_) => Unbuilt.Tell();
}
