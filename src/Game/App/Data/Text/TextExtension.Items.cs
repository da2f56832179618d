/*
 * Fills the places in an item's description with numbers from the tables. GetItemDesc picks a
 * Describe method by the item's use type and passes the values to GetMessageText, which finds the
 * stored text and formats it. A Describe method that finds no row gives an empty array.
 */
using TBL.ItemTable;

namespace UIExtension;

public static partial class TextExtension
{
    /// <summary>The description of an item with what it does; as it is stored when the tables do not tell that.</summary>
    public static string GetItemDesc(Item? tblItem_)
    {
        if (tblItem_ is null) return "";
        return GetMessageText(tblItem_.Desc, tblItem_.ItemUseType switch
        {
            eItemUseType.Potion => DescribePotion(tblItem_.ID),
            eItemUseType.Gem => DescribeGem(tblItem_.ID),
            eItemUseType.VIPPoint => DescribeVipPoint(tblItem_.ID),
            eItemUseType.GroupBuff => DescribeBuff(tblItem_.ID),
            _ => [],
        });
    }

    private static object[] DescribePotion(int item) => Potion.Map_.TryGetValue(item, out var potion) ? [potion.Value] : [];

    private static object[] DescribeVipPoint(int item) => VIPPoint.Map_.TryGetValue(item, out var points) ? [points.VIPPointValue] : [];

    private static object[] DescribeGem(int item)
    {
        if (!TBL.ItemGemSocket.GemInfo.Map_.TryGetValue(item, out var gem)) return [];
        var values = new List<object>();
        // Zip pairs stats and values by position and ends with the shorter list.
        foreach (var (type, value) in gem.StatType.Zip(gem.StatValue))
            if (TBL.EnumStat.Info.Map_.TryGetValue(type, out var stat)) values.Add(stat.GetStatValue(value));
        return [.. values];
    }

    private static object[] DescribeBuff(int item)
    {
        // A search through the whole array; the first row for the item counts.
        var potion = Array.Find(TBL.ItemBuff.ItemBuff.Array_, row => row.ItemID == item);
        if (potion is null || !TBL.Buff.BuffInfo.Map_.TryGetValue(potion.BuffGroupID, out var buff)) return [];
        // The 0 holds the first place, so that the duration stays in the second.
        return [buff.StatValue.Length > 0 ? buff.StatValue[0] : 0f, potion.Duration];
    }
}
