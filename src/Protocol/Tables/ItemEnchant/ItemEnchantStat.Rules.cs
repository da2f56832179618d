namespace TBL.ItemEnchant;

public sealed partial class ItemEnchantStat
{
    private static readonly Derived<(int Group, int Level), ItemEnchantStat?> s_levels = new(() => Array_,
        key => Array.Find(Array_, row => row.EnchantStatGroupID == key.Group && row.EnchantLv == key.Level));

    /// <summary>What a group gains at a level of enchant.</summary>
    public static ItemEnchantStat? FindLevel(int statGroup, int enchantLevel) => s_levels[(statGroup, enchantLevel)];
}
