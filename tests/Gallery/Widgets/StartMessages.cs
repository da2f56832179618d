/*
 * Opens the system popup and passes the message itself, where other popups take the id of a row.
 */
using Game;

namespace Gallery.Widgets;

[Exhibit("start-message", "What the program says before its tables are there")]
internal static class StartMessages
{
    public static void Build(Stage stage)
    {
        Client.Start(stage).OpenUI<UIMsgPopupSystem>(false)?.Init("A newer version is there. Please update the game.", null);
    }
}
