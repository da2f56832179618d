using TBL.ItemEnchant;

namespace DB.game;

public partial class t_equip_item
{
    private ItemEnchantGroup? _tblItemEnchantGroup;

    /// <summary>How the item is enchanted; none for one that cannot be.</summary>
    public ItemEnchantGroup? tblItemEnchantGroup =>
        tbl_equip is { ItemEnchantGroupID: > 0 and var id } ? ItemEnchantGroup.Find(id, ref _tblItemEnchantGroup) : null;

    /// <summary>What the next level costs; none after the last.</summary>
    public ItemEnchantCost? tblItemEnchantCost => tblItemEnchantGroup is { EnchantCostGroupID: > 0 and var group }
        ? ItemEnchantCost.FindLevel(group, enchant_level + 1)
        : null;

    /// <summary>A stat of the item as it would be at a level of enchant.</summary>
    public float CalculateStatValue(int enchantLevel, eStatType statType)
    {
        if (tbl_equip is not { } row) return 0;
        return tblItemEnchantGroup?.CalculateStatValue(row, enchantLevel, statType) ?? row.GetBaseStatValue(statType);
    }

    /// <summary>Whether another enchant may be tried; where the tries can be reset, their number is no bar.</summary>
    public bool IsPossibleEnchant() => tblItemEnchantGroup is { } group && enchant_level < group.MaxEnchantLevel
        && (GetEnchantResetCount() > 0 || enchant_count < group.MaxEnchantTryCount);
}
