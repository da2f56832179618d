using TBL.ItemEnchant;

namespace DB.game;

public partial class t_equip_item
{
    private ItemEnchantGroup? _tblItemEnchantGroup;
    private ItemEnchantCost? _tblItemEnchantCost;

    /// <summary>How the item is enchanted; none for one that cannot be.</summary>
    public ItemEnchantGroup? tblItemEnchantGroup =>
        tbl_equip is { ItemEnchantGroupID: > 0 and var id } ? ItemEnchantGroup.Find(id, ref _tblItemEnchantGroup) : null;

    /// <summary>What the next level costs; none after the last.</summary>
    public ItemEnchantCost? tblItemEnchantCost
    {
        get
        {
            if (tblItemEnchantGroup is not { EnchantCostGroupID: > 0 and var group }) return null;
            if (!IsNext(_tblItemEnchantCost)) _tblItemEnchantCost = Array.Find(ItemEnchantCost.Array_, IsNext);
            return _tblItemEnchantCost;

            bool IsNext(ItemEnchantCost? row) => row?.EnchantCostGroupID == group && row.EnchantLv == enchant_level + 1;
        }
    }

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
