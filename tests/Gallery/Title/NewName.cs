/*
 * Starts the client and opens the popup for changing a name.
 */
using Gallery.Widgets;
using Game;

namespace Gallery.Title;

[Exhibit("new-name", "Another name for a character")]
internal static class NewName
{
    public static void Build(Stage stage) => Client.Start(stage).OpenUI<UIChangeNickNamePopup>(false);
}
