namespace TBL.ItemEnchantEffect;

public sealed partial class ItemEnchantEffect
{
    /// <summary>The effect on an item at a level of enchant, empty for none; the first range that holds the level decides.</summary>
    public static string FindPath(int itemId, int enchantLevel)
    {
        if (!Map_.TryGetValue(itemId, out var row)) return "";
        var ranges = Math.Min(row.AttachEffect.Length, Math.Min(row.EnchantLvMin.Length, row.EnchantLvMax.Length));
        for (var i = 0; i < ranges; i++)
            if (row.EnchantLvMin[i] <= enchantLevel && enchantLevel <= row.EnchantLvMax[i]) return row.AttachEffect[i];
        return "";
    }
}
