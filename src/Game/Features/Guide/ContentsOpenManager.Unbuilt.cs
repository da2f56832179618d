namespace Game;

/// <summary>Tells which contents are open to the character.</summary>
public static partial class ContentsOpenManager
{
    public static ContentsOpenStatus GetContentsOpenStatus(int contentsId) => ContentsOpenStatus.AlreadyOpen;

    /// <summary>Tells the player what opens a zone, a dungeon or another content.</summary>
    public static void ShowZoneNotOpenPopup(int zoneId) => Unbuilt.Tell();

    public static void ShowDungeonNotOpenPopup(int dungeonId) => Unbuilt.Tell();

    public static void ShowContentsNotOpenPopup(int contentsId) => Unbuilt.Tell();
}
