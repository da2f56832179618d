/*
 * Opens the quick menu over a town page, once the contents table has been read.
 */
using Game;

namespace Gallery.Widgets;

[Exhibit("menu", "The menu of all features over a town, with those that have no screen yet")]
internal static class Menu
{
    public static void Build(Stage stage)
    {
        WorldPages.Open<UITownHUD>(stage, gameMode: 1);
        Client.Read<TBL.ContentsTable.Loader>();
        // Only an empty path is replaced. Missing widget data fails the pattern and is passed
        // over.
        foreach (var contents in TBL.ContentsTable.Contents.Array_)
            if (Global.UIManager.GetWidgetData(contents.UIMainClassName) is { widgetPath.Length: 0 } unbuilt) unbuilt.widgetPath = "-";
        Global.UIManager.OpenUI<UIQuickMenuPage>(true);
    }
}
