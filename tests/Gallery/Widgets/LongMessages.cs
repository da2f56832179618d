/*
 * Opens the titled message box with two buttons and one sentence repeated five times, joined by
 * spaces, so the text must wrap and the box must grow; without a popup it stops.
 */
using Game;

namespace Gallery.Widgets;

[Exhibit("long-message", "A box with a title grows with its text")]
internal static class LongMessages
{
    public static void Build(Stage stage)
    {
        var manager = Client.Start(stage);
        if (manager.OpenUI<UIMsgPopupWithTitle>(false) is not { } popup) return;
        popup.SetTitle("Before you sail");
        popup.SetButtonGroup(EUIMsgPopupButtonGroup.CancelorYes);
        popup.SetContents(string.Join(" ", Enumerable.Repeat("The storm has not passed yet, and the harbour master warns of high waves.", 5)));
    }
}
