/*
 * Opens the extension popup over the bag, which Bag.Open has filled before.
 */
using Game;

namespace Gallery.Items;

[Exhibit("more-room", "Buying places in the bag")]
internal static class MoreRoom
{
    public static void Build(Stage stage)
    {
        Bag.Open(stage);
        Global.UIManager.OpenUI<UIInventoryExtensionPopup>(false);
    }
}
