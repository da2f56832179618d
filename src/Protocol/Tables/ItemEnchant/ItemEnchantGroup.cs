namespace TBL.ItemEnchant;

/// <summary>How a group of equipment is enchanted.</summary>
[Sheet]
public sealed partial class ItemEnchantGroup
{
    [Key] public readonly int ID;
    public readonly short ItemEnchantInfoID; // key of the group's ItemEnchantInfo row (limits and item-level coefficient)
    public readonly int EnchantCostGroupID; // selects the group's ItemEnchantCost rows (same EnchantCostGroupID)
    public readonly int EnchantStatGroupID; // selects the group's ItemEnchantStat rows (same EnchantStatGroupID)
    public readonly eItemEnchantLevelApplyType EnchantStatApplyType; // how a level's stat value combines with the base stat
}
