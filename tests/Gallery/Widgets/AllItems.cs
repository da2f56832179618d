/*
 * Draws a small slot for each distinct icon name in the item table, in a grid of 24 columns.
 * Client.Start has to run first, since it reads the table that the loop walks.
 */
using System.Numerics;
using DB.game;
using Gallery.UI;
using Game;
using TBL.ItemTable;

namespace Gallery.Widgets;

[Exhibit("items", "Every picture of an item, in the order of the items' numbers")]
internal static class AllItems
{
    private const int Columns = 24, Apart = 52;
    private const float Scale = 0.78f;

    public static void Build(Stage stage)
    {
        Client.Start(stage);
        var page = new Page(stage);
        // DistinctBy keeps the first item with each icon, and Index counts after that, so dropped
        // items leave no holes in the grid.
        foreach (var (i, item) in Item.Array_.DistinctBy(static item => item.IconName).Index())
        {
            // Index 25, for example, is column 1 of row 1, at 66 across and 62 down.
            var slot = page.Add("ItemSlotSmall", 14 + i % Columns * Apart, 10 + i / Columns * Apart).Owner;
            slot.Transform.LocalScale = new Vector3(Scale);
            slot.GetComponent<ItemSlot>()!.SetItemSloatData(new t_local_item(item.ID), 1, null);
        }
    }
}
