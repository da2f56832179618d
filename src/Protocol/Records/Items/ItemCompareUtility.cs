/*
 * Fills cacheCompareInfo on each item of a list, which EquipItemCompare then reads. Run it before
 * each sort, because the copied values do not follow later changes to worn equipment, enchants or
 * gems.
 */
using DB;
using DB.game;

/// <summary>Prepares equipment for sorting, so that no comparison works anything out.</summary>
public static class ItemCompareUtility
{
    /// <summary>
    /// Reused between calls and emptied at the start of each, so it holds what was worn at the
    /// latest call.
    /// </summary>
    private static readonly HashSet<ItemUid> s_worn = [];

    public static void CalculateItemCompareInfos(List<t_equip_item> equipList)
    {
        s_worn.Clear();
        foreach (var item in RecordHost.Player.equipment) s_worn.Add(item.item_uid);
        foreach (var item in equipList)
        {
            if (item == null) continue;
            item.cacheCompareInfo = new CacheItemCompareInfo
            {
                equipment = s_worn.Contains(item.item_uid),
                equipItemLevel = item.GetEquipItemLevel(),
                battlePower = item.itemStatus.battlePower,
            };
        }
    }
}
