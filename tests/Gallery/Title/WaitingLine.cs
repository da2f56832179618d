/*
 * Starts the client and opens the waiting popup with 42 users still ahead.
 */
using Gallery.Widgets;
using Game;

namespace Gallery.Title;

[Exhibit("waiting-line", "The line before a crowded lobby")]
internal static class WaitingLine
{
    public static void Build(Stage stage) => Client.Start(stage).OpenUI<UIServerWaitingPopup>(false)!.SetRemainUser(42);
}
