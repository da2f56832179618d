/*
 * Opens the filled bag and invokes the click of its BtnSort button.
 */
using Engine.UI;

namespace Gallery.Items;

[Exhibit("bag-orders", "The orders in which the bag can be shown")]
internal static class SortOrders
{
    public static void Build(Stage stage) =>
        Bag.Open(stage).Transform.Find("Panel/Content/Kinds/BtnSort")!.Owner.GetComponent<Button>()!.OnClick.Invoke();
}
