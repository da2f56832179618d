namespace DB.game;

public partial class PCTables
{
    /// <summary>
    /// Puts together the best equipment slot by slot and tells whether it beats what is worn. The list names all that would be
    /// worn then, what stays included.
    /// </summary>
    public bool CanAutoEquip(out List<ItemUid> equipItemList)
    {
        var selection = new t_equip_item?[(int)eWearingEquipmentType.Charm];
        for (var i = 0; i < selection.Length; i++) selection[i] = equipment.Find(item => item.GetEquipSlot() == Slot(i));

        var worn = SharedProcess.CalculateBattlePower(equipment);
        var best = worn;
        for (var i = 0; i < selection.Length; i++)
        {
            foreach (var item in inventory)
            {
                if (item.GetEquipSlot() != Slot(i) || !CanWear(item)) continue;
                var previous = selection[i];
                selection[i] = item;
                var power = SharedProcess.CalculateBattlePower(selection);
                if (power > best) best = power;
                else selection[i] = previous;
            }
        }
        equipItemList = [.. selection.OfType<t_equip_item>().Select(item => item.item_uid)];
        return best > worn;
    }

    private static eWearingEquipmentType Slot(int index) => eWearingEquipmentType.Weapon + (short)index;

    private static bool CanWear(t_equip_item item)
    {
        var wearer = RecordHost.Player.character;
        return item.tbl_equip is { } row && row.RequireLv <= wearer.level
            && (row.EquipClassType == eCharacterClassType.None || row.EquipClassType == wearer.class_type);
    }
}
