/*
 * Changes what a character holds in `tables` and notes each touched row in `changes`, which the
 * callers push once they are done. Equipment and costumes become a new row per call, while
 * consumables of one id share a stack that is made on first need. Balances are kept between zero
 * and a limit.
 */
using DB.game;
using TBL.ItemTable;

namespace Service;

/// <summary>Gives a character things and takes them, and notes the rows that change.</summary>
internal sealed class Bag(GameService service, PCTables tables, PCTables changes)
{
    /// <summary>Adds an item by its kind; returns the row to show, or null for an item that does not exist.</summary>
    public t_item? Add(ItemId id, int count)
    {
        switch (Item.Map_.GetValueOrDefault(id)?.ItemGroupType)
        {
            case eItemGroupType.Equipment:
                return Keep(tables.inventory, changes.inventory, new t_equip_item { item_id = id });
            case eItemGroupType.Costume:
                return Keep(tables.costume_inventory, changes.costume_inventory, new t_costume_equip_item { item_id = id });
            case eItemGroupType.Consume:
                return AddToStack(id, count);
            default:
                return null;
        }
    }

    /// <summary>
    /// A negative value takes from the balance, which stops at 0: 100 with -150 leaves 0.
    /// </summary>
    public void Add(eCostType type, int value)
    {
        var balance = tables.cost.Find(cost => cost.type == type);
        if (balance == null) tables.cost.Add(balance = new t_cost { character_uid = tables.character_uid, type = type });
        // A cost without a row, or with a `MaxCount` of 0, is held only by the range of an int.
        var most = TBL.CostTable.Cost.Map_.GetValueOrDefault(type)?.MaxCount is > 0 and var limit ? limit : int.MaxValue;
        // The sum is made in long, as 2,000,000,000 twice would wrap in int before the clamp saw
        // it.
        balance.value = (int)Math.Clamp((long)balance.value + value, 0, most);
        balance.update_date = DateTime.UtcNow;
        changes.cost.Note(balance);
    }

    /// <summary>Takes some of a stack; false when there are not so many.</summary>
    public bool Take(ItemUid uid, int count)
    {
        // A count of 0 or less is refused too, since subtracting a negative one would make the
        // stack grow.
        if (tables.consume_inventory.Find(item => item.item_uid == uid) is not { } stack || count <= 0 || stack.count < count) return false;
        stack.count -= count;
        if (stack.count > 0) changes.consume_inventory.Note(stack);
        else changes.consume_inventory.NoteRemoval(tables.consume_inventory, stack);
        return true;
    }

    /// <summary>
    /// What comes back is a separate row with only the added count: a stack of 5 given 3 holds 8,
    /// but the returned row says 3.
    /// </summary>
    private t_consume_item AddToStack(ItemId id, int count)
    {
        var stack = tables.consume_inventory.Find(item => item.item_id == id);
        // Nothing is noted yet, because the stack is noted below when its count is set.
        if (stack == null) stack = Keep(tables.consume_inventory, null, new t_consume_item { item_id = id });
        stack.count += count;
        changes.consume_inventory.Note(stack);
        return new t_consume_item { item_uid = stack.item_uid, item_id = id, count = count };
    }

    private T Keep<T>(List<T> held, List<T>? noted, T item) where T : t_item
    {
        (item.character_uid, item.item_uid) = (tables.character_uid, service.Accounts.NewId());
        held.Add(item);
        noted?.Note(item);
        return item;
    }
}
