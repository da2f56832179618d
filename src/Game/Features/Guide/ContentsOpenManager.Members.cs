namespace Game;

/// <summary>Tells which contents are open to the character.</summary>
public static partial class ContentsOpenManager
{
    public static ContentsOpenStatus GetContentsOpenStatus(int contentsId) => ContentsOpenStatus.AlreadyOpen;

    /// <summary>Tells the player what opens a content.</summary>
    public static void ShowContentsNotOpenPopup(int contentsId) => Unbuilt.Tell();
}
