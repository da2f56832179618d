using DB;
using TBL.ContentsTable;

namespace Game;

/// <summary>Explains each screen, or tab of one, when a character first sees it. The table of contents says which have something to explain.</summary>
public static class ContentsTutorialManager
{
    private const string GuildScreen = "UIGuildPage", VelmarchScreen = "UIVelmarchLobbyScene";

    private static bool AreLessonsWanted => Preferences.GetInt(TutorialInfoManager.PreferencesKey, 1) != 0;

    private static Explained Known => InPlay.Of<Explained>();

    public static void Initialize()
    {
        Known.Key = $"ContentsTutorial_{RecordHost.Player.character.character_uid}";
        Known.Info = ContentsTutorialInfo.LoadData(Known.Key);
    }

    /// <param name="subTabIndex">-1 for the screen as a whole.</param>
    /// <returns>True when there was something to explain.</returns>
    public static bool StartTutoral(string widgetName, int subTabIndex)
    {
        if (!AreLessonsWanted || Known.Info is not { } info || FindContentsTable(widgetName, subTabIndex) is not { } contents) return false;
        if (Global.UIManager.GetOpenedWidget<UIContentsTutorialWidget>() || info.IsCompleted(contents.ID)) return false;
        info.SetTutorialComplete(Known.Key, contents.ID);
        if (IsOldHand(widgetName, contents)) return false;
        Global.UIManager.OpenUI<UIContentsTutorialWidget>(false).Live()?.Init(contents);
        return true;
    }

    /// <summary>The screen is explained as soon as it is open, so it should show what is spoken of.</summary>
    public static bool WillExplain(string widgetName) => AreLessonsWanted && FindContentsTable(widgetName, -1) is { } contents && Known.Info is { } info && !info.IsCompleted(contents.ID);

    public static Contents? FindContentsTable(string widgetName, int subTabIndex) =>
        Array.Find(Contents.Array_, row => row.TutorialPrefab.Length > 0 && row.UIMainClassName == widgetName && row.SelectTabIndex == subTabIndex);

    /// <summary>The player knows the screen already.</summary>
    public static void SetTutorialComplete(string widgetName, int subTabIndex)
    {
        if (FindContentsTable(widgetName, subTabIndex) is { } contents) Known.Info?.SetTutorialComplete(Known.Key, contents.ID);
    }

    public static void ClearPreferencesTutorial() => Known.Info?.Clear(Known.Key);

    public static void ClearStaticInfo() => InPlay.Forget<Explained>();

    /// <summary>The character does already what the screen is for.</summary>
    private static bool IsOldHand(string screen, Contents contents) =>
        screen == GuildScreen && GuildManager.HasGuild()
        || contents.UISubClassName == VelmarchScreen
        && RecordHost.Player.contents_info.Exists(static info => info is { type: eContentsInfoType.PvEVelmarchMaxClearFloor, value: > 0 });

    private sealed class Explained
    {
        public string Key { get; set; } = "";

        /// <summary>None before a character was chosen.</summary>
        public ContentsTutorialInfo? Info { get; set; }
    }
}
