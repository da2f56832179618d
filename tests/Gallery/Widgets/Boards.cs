/*
 * Starts the game's managers and tables and opens the notice popup through the UI manager that
 * this returns.
 */
using Game;

namespace Gallery.Widgets;

[Exhibit("board", "The notice board")]
internal static class Boards
{
    public static void Build(Stage stage)
    {
        Client.Start(stage).OpenUI<UINoticePopup>(false);
    }
}
