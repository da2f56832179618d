/*
 * Opens three message widgets on one UIManager and gives each its own text. A widget that does not
 * open is skipped, and the next one is still tried.
 */
using Game;

namespace Gallery.Widgets;

[Exhibit("notices", "The lines that tell something in passing, and a reward")]
internal static class Notices
{
    public static void Build(Stage stage)
    {
        var manager = Client.Start(stage);
        manager.OpenUI<UIMsgPopupNotice>(false)?.SetContents("The ferry to Lanternreach leaves at dusk.");
        manager.OpenUI<UIMsgPopupGameNotice>(false)?.SetContents("Marel has found a <color=#F9C76A>Storm Compass</color>.");
        manager.OpenUI<UIMsgPopupWithReward>(false)?.SetContents("You received a <color=#F9C76A>Lantern of the Deep</color>.");
    }
}
