/*
 * Links items to their table rows, slots and sort icons. An item's id leads to its row, the row's
 * ItemGroupType to an eEquipmentType, and that to an icon path; a step that finds nothing gives
 * null, None or an empty path.
 */
using DB.game;

namespace UIExtension.Table.Item;

/// <summary>The icons by which equipment is sorted.</summary>
public static class Function
{
    public const string ICON_WEAPON_PATH = "ui/image/icon/Sort_Icon/icon_equipmentsort_weapon";
    public const string ICON_ARMOR_PATH = "ui/image/icon/Sort_Icon/icon_equipmentsort_amor";
    public const string ICON_ACC1_PATH = "ui/image/icon/Sort_Icon/icon_equipmentsort_necklace";
    public const string ICON_ACC2_PATH = "ui/image/icon/Sort_Icon/icon_equipmentsort_earring";
    public const string ICON_ACC3_PATH = "ui/image/icon/Sort_Icon/icon_equipmentsort_ring";
    public const string ICON_ACC4_PATH = "ui/image/icon/Sort_Icon/icon_equipmentsort_bracelet";
    public const string ICON_SUBEQUIP_PATH = "ui/image/icon/Sort_Icon/icon_equipmentsort_subparts";

    /// <summary>
    /// Both bounds belong to the range. Within it, group 103 gives 103 % 10 - 1 = 2, which is acc1,
    /// and 110 gives -1, which is None; 100 and 200 lie outside and give None too.
    /// </summary>
    private const int FirstEquipment = 101, LastEquipment = 199;

    public static TBL.ItemTable.Item? GetItemTable(this t_item t_inventory) => TBL.ItemTable.Item.Map_.GetValueOrDefault(t_inventory.item_id);

    /// <summary>The last digit of an equipment group tells its slot.</summary>
    public static eEquipmentType GetEquipmentType(this TBL.ItemTable.Item tbl_item) =>
        (int)tbl_item.ItemGroupType is >= FirstEquipment and <= LastEquipment and var group ? (eEquipmentType)(group % 10 - 1) : eEquipmentType.None;

    /// <summary>
    /// A slot value without a name, such as 7 from group 108, ends at the empty path just as None
    /// does.
    /// </summary>
    public static string GetEquipIconPath(eEquipmentType equipmentType) => equipmentType switch
    {
        eEquipmentType.Weapon => ICON_WEAPON_PATH,
        eEquipmentType.Armor => ICON_ARMOR_PATH,
        eEquipmentType.acc1 => ICON_ACC1_PATH,
        eEquipmentType.acc2 => ICON_ACC2_PATH,
        eEquipmentType.acc3 => ICON_ACC3_PATH,
        eEquipmentType.acc4 => ICON_ACC4_PATH,
        eEquipmentType.SubEquip => ICON_SUBEQUIP_PATH,
        _ => "",
    };
}
