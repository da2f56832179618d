namespace Game;

public sealed partial class IngameSetting
{
    /// <summary>The world left by the last return from a battle.</summary>
    public eWorldType RecentWorldType { get; set; } = eWorldType.NONE;

    public int RecentIngameID { get; set; }

    public int RecentIngameLevelType { get; set; }

    /// <summary>The dungeon that the player looked at last, −1 for none.</summary>
    public int RecentSelectDungeonID { get; private set; } = -1;

    public int RecentSelectDungeonLevelType { get; private set; }

    /// <summary>The screens to open again once the next world has begun, each perhaps with something to do there.</summary>
    public List<(string TypeName, Action? Action)> OpenUISceneList { get; } = [];

    /// <summary>A text to show once in the next world.</summary>
    public string OpenMessage { get; set; } = "";

    /// <summary>A message popup to show once in the next world, −1 for none.</summary>
    public int OpenMessageID { get; set; } = -1;

    public void SaveRecentDungeonData(int selectDungeonID, int levelType) =>
        (RecentSelectDungeonID, RecentSelectDungeonLevelType) = (selectDungeonID, levelType);

    public void ClearRecentDungeonData() => SaveRecentDungeonData(-1, 0);

    public void ClearRecentData() => (RecentWorldType, RecentIngameID, RecentIngameLevelType) = (eWorldType.NONE, 0, 0);

    /// <summary>Notes the battle that the player leaves, and the lobby from which it began unless another screen is waiting already.</summary>
    public void SaveRecentUIData()
    {
        (RecentWorldType, RecentIngameID, RecentIngameLevelType) = (WorldType, IngameID, IngameLevelType);
        if (OpenUISceneList.Count > 0) return;
        foreach (var screen in World.Lobby) AddRecentUIData(screen, null);
    }

    /// <summary>Whoever lost the connection on his way out of a battle never came to where it would have opened, and somebody else may.</summary>
    private void ForgetWhatAwaits()
    {
        OpenUISceneList.Clear();
        (OpenMessage, OpenMessageID) = ("", -1);
    }

    public void AddRecentUIData(string uiTypeName, Action? uiOpenAction) => OpenUISceneList.Add((uiTypeName, uiOpenAction));
}
