/*
 * Opens a message box by row id alone, passing no text.
 */
using Game;

namespace Gallery.Widgets;

[Exhibit("question", "A question in a box, asked by the id of its row")]
internal static class Questions
{
    public static void Build(Stage stage) => Client.Start(stage).OpenMsgPopup(9000020);
}
