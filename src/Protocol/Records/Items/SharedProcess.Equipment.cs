using DB.game;
using TBL.EnumStat;
using TBL.ItemTable;

public static partial class SharedProcess
{
    /// <summary>The parts over which the average level goes; jewels have no level.</summary>
    public const int EquipmentPartCount = 8;

    /// <summary>The level of a piece with its enchants and gems; 0 for jewels and for what is no equipment.</summary>
    public static float CalculateEquipItemLevel(t_equip_item? equipItem) =>
        CalculateEquipItemLevel(equipItem, equipItem?.enchant_level ?? 0);

    public static float CalculateEquipItemLevel(t_equip_item? equipItem, int enchantLevel)
    {
        if (equipItem is not { tbl_item: { ItemGroupType: eItemGroupType.Equipment } item, tbl_equip: { } equip }) return 0;
        if (equip.EquipSlot is eWearingEquipmentType.Rune or eWearingEquipmentType.Charm) return 0;

        var gems = 0f;
        foreach (var gem in equipItem.gem_socket_item_id) gems += Item.Map_.GetValueOrDefault(gem)?.ItemLevel ?? 0;
        return (equipItem.tblItemEnchantGroup?.ItemLevelCoefficient ?? 0) * enchantLevel + item.ItemLevel + gems;
    }

    /// <summary>The average level of worn equipment; an empty slot counts as 0.</summary>
    public static float CalculateAvgEquipItemLevel(List<t_equip_item>? equipItemList) =>
        (equipItemList?.Sum(CalculateEquipItemLevel) ?? 0) / EquipmentPartCount;

    /// <summary>What a whole set of worn equipment adds to the battle power, with the bonuses of complete sets.</summary>
    public static int CalculateBattlePower(IReadOnlyList<t_equip_item?> equipmentList)
    {
        var power = 0m;
        for (var i = 0; i < equipmentList.Count; i++)
        {
            if (equipmentList[i] is not { } item) continue;
            power += (decimal)item.itemStatus.battlePower;
            var set = item.GetSetId();
            var isFirstOfSet = set > 0 && CountOfSet(equipmentList, set, i) == 0;
            if (isFirstOfSet) power += SetBonus(set, CountOfSet(equipmentList, set, equipmentList.Count));
        }
        return (int)power;
    }

    private static int CountOfSet(IReadOnlyList<t_equip_item?> equipmentList, int set, int end)
    {
        var count = 0;
        for (var i = 0; i < end; i++)
        {
            if (equipmentList[i]?.GetSetId() == set) count++;
        }
        return count;
    }

    private static decimal SetBonus(int set, int count)
    {
        if (!SetItem.Map_.TryGetValue(set, out var row)) return 0;
        var bonuses = row.SetCount.Zip(row.StatType, row.StatValue).Where(bonus => count >= bonus.First);
        return bonuses.Sum(bonus => Info.GetBattlePower(bonus.Second, bonus.Third));
    }
}
