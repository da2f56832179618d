namespace TBL.ItemEnchant;

/// <summary>How a group of equipment is enchanted.</summary>
[Sheet]
public sealed partial class ItemEnchantGroup
{
    [Key] public readonly int ID;
    /// <summary>Key of the group's ItemEnchantInfo row (limits and item-level coefficient).</summary>
    public readonly short ItemEnchantInfoID;
    /// <summary>Selects the group's ItemEnchantCost rows (same EnchantCostGroupID).</summary>
    public readonly int EnchantCostGroupID;
    /// <summary>Selects the group's ItemEnchantStat rows (same EnchantStatGroupID).</summary>
    public readonly int EnchantStatGroupID;
    /// <summary>How a level's stat value combines with the base stat.</summary>
    public readonly eItemEnchantLevelApplyType EnchantStatApplyType;
}
