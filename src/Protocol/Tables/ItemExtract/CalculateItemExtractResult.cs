/*
 * Adds up, by item id, what extracting equipment yields. AddDefault reads the ItemExtract row for
 * the piece, AddReturn its gems and enchant levels, and both write through AddItem into one
 * dictionary, so an item from several sources ends as one count. The list methods then turn ids
 * into Item rows through Append.
 */
using DB.game;
using TBL.ItemEnchant;
using TBL.ItemTable;

namespace TBL.ItemExtract;

/// <summary>What taking equipment apart yields: what its row promises at most, and what was put into it.</summary>
public static class CalculateItemExtractResult
{
    /// <summary>Both together, by item.</summary>
    public static Dictionary<int, int> Calculate(t_equip_item? equipItem)
    {
        var result = new Dictionary<int, int>();
        AddDefault(result, equipItem);
        AddReturn(result, equipItem);
        return result;
    }

    /// <summary>What the row of its kind promises, at most.</summary>
    public static void DefulatExtractCalculate(t_equip_item? equipItem, ref List<(Item, int)> list)
    {
        var result = new Dictionary<int, int>();
        AddDefault(result, equipItem);
        Append(result, list);
    }

    /// <summary>The gems in it, and material for the enchants that it has.</summary>
    public static void ReturnExtractCalculate(t_equip_item? equipItem, ref List<(Item, int)> list)
    {
        var result = new Dictionary<int, int>();
        AddReturn(result, equipItem);
        Append(result, list);
    }

    /// <summary>The same of several pieces together.</summary>
    public static void ReturnExtractCalculate(List<t_equip_item> equipItems, ref List<(Item, int)> list)
    {
        var result = new Dictionary<int, int>();
        foreach (var piece in equipItems) AddReturn(result, piece);
        Append(result, list);
    }

    public static void AddItem(Dictionary<int, int> result, int itemId, int count)
    {
        // Ids or counts of 0 or less are skipped; a repeated id is summed, so 2 and then 3 give 5.
        if (itemId > 0 && count > 0) result[itemId] = result.GetValueOrDefault(itemId) + count;
    }

    private static void AddDefault(Dictionary<int, int> result, t_equip_item? piece)
    {
        if (ItemExtract.FindExtract(piece) is not { } row) return;
        AddItem(result, row.DefaultOutcomeItem, row.Quantity);
        // Outcomes pair with their maximum by position, and Probability plays no part, so this is
        // an upper bound and not a roll.
        foreach (var (item, most) in row.OutcomeItem.Zip(row.MaxQuantity)) AddItem(result, item, most);
    }

    private static void AddReturn(Dictionary<int, int> result, t_equip_item? piece)
    {
        foreach (var gem in piece?.Gems ?? []) AddItem(result, gem, 1);
        if (piece?.tblItemEnchantGroup is not { } group) return;
        // Each level up to the current one counts: at enchant_level 3 the group's rows for 1, 2
        // and 3 each add the stones of one attempt, however many attempts were made.
        foreach (var level in ItemEnchantCost.Array_)
            if (level.EnchantCostGroupID == group.EnchantCostGroupID && level.EnchantLv <= piece.enchant_level) AddItem(result, level.ExtractBackItemID, level.RequireItemQuantity);
    }

    private static void Append(Dictionary<int, int> result, List<(Item, int)> list)
    {
        // Adds to what the caller's list already holds; ids without an Item row are dropped here,
        // while Calculate keeps them.
        foreach (var (id, count) in result)
            if (Item.Map_.TryGetValue(id, out var item)) list.Add((item, count));
    }
}
