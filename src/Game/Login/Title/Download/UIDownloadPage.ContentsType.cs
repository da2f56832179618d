namespace Game;

public sealed partial class UIDownloadPage
{
    /// <summary>What the player watches or plays meanwhile.</summary>
    public enum ContentsType
    {
        _NONE = -1,
        _SCENARIO = 0,
        _BATTLE = 1,
        _MINI_GAME = 100,
    }
}
