/*
 * Starts the client, reads the contents table and then opens the options scene, which comes last
 * so the table is there for it.
 */
using Gallery.Widgets;
using Game;

namespace Gallery.Settings;

[Exhibit("options", "What the player can choose about the game")]
internal static class OptionPages
{
    public static void Build(Stage stage)
    {
        Client.Start(stage);
        Client.Read<TBL.ContentsTable.Loader>();
        Global.UIManager.OpenUIScene<UIEnvironmentScene>();
    }
}
