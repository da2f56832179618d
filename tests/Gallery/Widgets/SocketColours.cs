/*
 * Opens the socket list viewer after Client.Start and gives it no data.
 */
using Game;

namespace Gallery.Widgets;

[Exhibit("socket-colours", "All colours that a socket can have")]
internal static class SocketColours
{
    public static void Build(Stage stage) => Client.Start(stage).OpenUI<UIItemSocketListViewerPopup>(false);
}
