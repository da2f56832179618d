namespace TBL.ItemEnchantEffect;

public sealed partial class ItemEnchantEffect
{
    /// <summary>The effect on an item at a level of enchant, empty for none; the first range that holds the level decides.</summary>
    public static string FindPath(int itemId, int enchantLevel)
    {
        if (!Map_.TryGetValue(itemId, out var row)) return "";
        var ranges = row.EnchantLvMin.Zip(row.EnchantLvMax, row.AttachEffect);
        return ranges.FirstOrDefault(range => range.First <= enchantLevel && enchantLevel <= range.Second).Third ?? "";
    }
}
