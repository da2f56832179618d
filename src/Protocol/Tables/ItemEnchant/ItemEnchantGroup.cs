namespace TBL.ItemEnchant;

/// <summary>How a group of equipment is enchanted.</summary>
[Sheet]
public sealed partial class ItemEnchantGroup
{
    [Key] public readonly int ID;
    public readonly short ItemEnchantInfoID;
    public readonly int EnchantCostGroupID;
    public readonly int EnchantStatGroupID;
    public readonly eItemEnchantLevelApplyType EnchantStatApplyType;
}
