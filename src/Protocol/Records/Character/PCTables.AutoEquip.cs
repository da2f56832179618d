namespace DB.game;

public partial class PCTables
{
    /// <summary>
    /// Puts together the best equipment slot by slot and tells whether it beats what is worn. The list names all that would be
    /// worn then, what stays included.
    /// </summary>
    public bool CanAutoEquip(out List<ItemUid> equipItemList)
    {
        var selection = new Outfit(equipment);
        var worn = selection.BattlePower;
        // Slot by slot, since what completes a set depends on what was chosen before.
        var carried = inventory.FindAll(CanWear);
        for (var slot = eWearingEquipmentType.Weapon; slot <= eWearingEquipmentType.Charm; slot++)
            foreach (var item in carried)
                if (item.GetEquipSlot() == slot) selection.TakeIfBetter(item, slot);
        equipItemList = [.. selection.Pieces.OfType<t_equip_item>().Select(item => item.item_uid)];
        return selection.BattlePower > worn;
    }

    private static bool CanWear(t_equip_item item)
    {
        var wearer = RecordHost.Player.character;
        return item.tbl_equip is { } row && row.RequireLv <= wearer.level
            && (row.EquipClassType == eCharacterClassType.None || row.EquipClassType == wearer.class_type);
    }
}
