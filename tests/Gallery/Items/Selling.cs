/*
 * Opens the bag and clicks BtnSell, then BtnBest, through their own handlers, in that order.
 */
using Engine.UI;

namespace Gallery.Items;

[Exhibit("selling", "The tray beside the bag, filled by itself")]
internal static class Selling
{
    public static void Build(Stage stage)
    {
        var bag = Bag.Open(stage);
        foreach (var button in (string[])["BtnSell", "BtnBest"]) bag.Transform.Find("Panel/Foot/" + button)!.Owner.GetComponent<Button>()!.OnClick.Invoke();
    }
}
