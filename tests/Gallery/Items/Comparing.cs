/*
 * Opens the bag and clicks the first cell that holds a weapon for Varnoth. Empty cells fail the
 * pattern; without a match, First throws.
 */
using Engine.UI;
using Game;

namespace Gallery.Items;

[Exhibit("comparing", "An item of the bag beside what is worn")]
internal static class Comparing
{
    public static void Build(Stage stage)
    {
        var bag = Bag.Open(stage);
        var cells = bag.Transform.Find("Panel/Content/Items")!.Owner.GetComponentsInChildren<ItemSlot>();
        cells.First(cell => cell.Item is { tbl_equip: { EquipSlot: eWearingEquipmentType.Weapon, EquipClassType: eCharacterClassType.Varnoth } })
            .Owner.GetComponent<Button>()!.OnClick.Invoke();
    }
}
