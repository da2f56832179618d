/*
 * Opens an error notice and then a popup that asks for 12500 gold. If the popup does not open, the
 * method returns and the notice is all that was added.
 */
using Game;

namespace Gallery.Widgets;

[Exhibit("price", "A question with a price that the character cannot pay, and an error")]
internal static class Prices
{
    public static void Build(Stage stage)
    {
        var manager = Client.Start(stage);
        manager.OpenUI<UIMsgPopupErrorNotice>(false)?.SetContents("The connection was lost. Please try again.");
        if (manager.OpenUI<UIMsgPopupWithCost>(false) is not { } popup) return;
        popup.SetContents("Repair all equipment?");
        popup.SetIconButton(eCostType.Gold, 12500);
        popup.SetButtonGroup(EUIMsgPopupButtonGroup.NoOrYes);
    }
}
