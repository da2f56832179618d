namespace TBL.ItemEnchant;

public sealed partial class ItemEnchantCost
{
    private static readonly Derived<(int Group, int Level), ItemEnchantCost?> s_levels = new(() => Array_,
        key => Array.Find(Array_, row => row.EnchantCostGroupID == key.Group && row.EnchantLv == key.Level));

    /// <summary>What a group pays for reaching a level of enchant.</summary>
    public static ItemEnchantCost? FindLevel(int costGroup, int enchantLevel) => s_levels[(costGroup, enchantLevel)];
}
