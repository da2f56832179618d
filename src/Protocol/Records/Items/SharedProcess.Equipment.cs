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
        foreach (var gem in equipItem.Gems) gems += Item.Map_.GetValueOrDefault(gem)?.ItemLevel ?? 0;
        return (equipItem.tblItemEnchantGroup?.ItemLevelCoefficient ?? 0) * enchantLevel + item.ItemLevel + gems;
    }

    /// <summary>The average level of worn equipment; an empty slot counts as 0.</summary>
    public static float CalculateAvgEquipItemLevel(List<t_equip_item>? equipItemList) =>
        (equipItemList?.Sum(CalculateEquipItemLevel) ?? 0) / EquipmentPartCount;

    /// <summary>What a whole set of worn equipment adds to the battle power, with the bonuses of complete sets.</summary>
    public static int CalculateBattlePower(IReadOnlyList<t_equip_item?> equipmentList) => (int)CountBattlePower(equipmentList);

    internal static decimal CountBattlePower(IReadOnlyList<t_equip_item?> equipmentList) =>
        equipmentList.Sum(item => (decimal)(item?.itemStatus.battlePower ?? 0))
        + SetBonuses(equipmentList).Sum(bonus => Info.GetBattlePower(bonus.Type, bonus.Value));

    /// <summary>What the sets among worn equipment give, in the order in which the sets appear.</summary>
    public static IEnumerable<(eStatType Type, float Value)> SetBonuses(IReadOnlyList<t_equip_item?> equipmentList)
    {
        foreach (var (set, count) in equipmentList.CountBy(item => item?.GetSetId() ?? 0))
        {
            if (set <= 0 || !SetItem.Map_.TryGetValue(set, out var row)) continue;
            foreach (var (needed, type, value) in row.SetCount.Zip(row.StatType, row.StatValue))
            {
                if (type != eStatType.None && count >= needed) yield return (type, value);
            }
        }
    }
}
