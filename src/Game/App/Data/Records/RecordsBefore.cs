/*
 * Takes its copies from the live tables while it is constructed, through the property
 * initialisers, so it has to be created before the merge and doesn't follow later changes.
 */
using DB.game;

namespace Game;

/// <summary>What must be remembered of a character's records before changes are merged, to tell what is new.</summary>
internal sealed class RecordsBefore(PCTables records)
{
    /// <summary>
    /// Null means that there were no title rows at all; rows whose ids are all 0 or less give an
    /// empty list instead.
    /// </summary>
    public List<short>? Titles { get; } =
        records.title.Count == 0 ? null : [.. records.title.SelectMany(block => block.title_id).Where(id => id > 0)];

    public List<ItemUid> Inventory { get; } = records.inventory.ConvertAll(item => item.item_uid);

    public List<ItemUid> Equipment { get; } = records.equipment.ConvertAll(item => item.item_uid);

    public List<ItemUid> Costumes { get; } = records.costume_inventory.ConvertAll(item => item.item_uid);

    public List<ItemUid> WornCostumes { get; } = records.costume_equipment.ConvertAll(item => item.item_uid);

    public Dictionary<ItemUid, int> ConsumableCounts { get; } = CountsOf(records.consume_inventory);

    /// <summary>
    /// Holds item_id, which leads to the item's table row, whereas ConsumableCounts goes by
    /// item_uid.
    /// </summary>
    public List<int> Consumables { get; } = records.consume_inventory.ConvertAll<int>(item => item.item_id);

    public byte VipLevel { get; } = records.vipInfo?.level ?? 0;

    public int VipPoint { get; } = records.vipInfo?.point ?? 0;

    public int BattlePower { get; } = records.battlePower.value;

    private static Dictionary<ItemUid, int> CountsOf(List<t_consume_item> items)
    {
        var counts = new Dictionary<ItemUid, int>(items.Count);
        // The indexer lets a repeated item_uid overwrite the earlier count, where Add would throw.
        foreach (var item in items) counts[item.item_uid] = item.count;
        return counts;
    }
}
