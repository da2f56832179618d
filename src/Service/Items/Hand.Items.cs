using DB.game;
using OutGame;
using TBL.ItemTable;

namespace Service;

// Things and money. Whoever has too little, or no room, ends the deed.
internal sealed partial class Hand
{
    /// <summary>What still fits into one message.</summary>
    public const int MostItems = 2500;

    private bool HasRoom => Tables.inventory.Count + Tables.consume_inventory.Count < (Tables.character.MaxInventoryCount is > 0 and var room ? Math.Min(room, MostItems) : MostItems);

    /// <summary>A reward of several things, with what the client shows of it.</summary>
    public Rewards Reward(eRewardReasonType reason) => new(deed, this, reason);

    /// <summary>A piece of equipment, worn or not.</summary>
    public t_equip_item Equipment(ItemUid uid) => Need(Tables.FindEquipItem(uid));

    public void Pay(eCostType type, int price)
    {
        Need(price >= 0 && Tables.GetCostType(type) >= price, eSERVER_ERROR.NOT_ENOUGH_RESOURCE);
        if (price > 0) Give(type, -price);
    }

    public void Give(eCostType type, int value)
    {
        var balance = Tables.cost.Find(cost => cost.type == type);
        if (balance == null) Tables.cost.Add(balance = new t_cost { type = type });
        var most = TBL.CostTable.Cost.Map_.GetValueOrDefault(type)?.MaxCount is > 0 and var limit ? limit : int.MaxValue;
        balance.value = (int)Math.Clamp((long)balance.value + value, 0, most);
        balance.update_date = deed.Now;
    }

    /// <summary>Whether an item finds a place. Costumes need none, and more of the same lies where the first does.</summary>
    public bool HasRoomFor(ItemId id) => HasRoom || Item.Map_.GetValueOrDefault(id)?.ItemGroupType switch
    {
        eItemGroupType.Equipment => false,
        eItemGroupType.Consume => Tables.consume_inventory.Exists(item => item.item_id == id),
        _ => true,
    };

    /// <summary>Adds an item; returns the row to show, or null for an item that does not exist.</summary>
    public t_item? Give(ItemId id, int count)
    {
        Need(HasRoomFor(id), eSERVER_ERROR.INVENTORY_FULL);
        return Item.Map_.GetValueOrDefault(id)?.ItemGroupType switch
        {
            eItemGroupType.Equipment => Put(Tables.inventory, new t_equip_item { item_id = id }),
            eItemGroupType.Costume => Put(Tables.costume_inventory, new t_costume_equip_item { item_id = id }),
            eItemGroupType.Consume => Stack(id, count),
            _ => null,
        };
    }

    /// <summary>Takes some of a stack and tells what it is of.</summary>
    public Item Take(ItemUid uid, int count, eSERVER_ERROR otherwise = eSERVER_ERROR.NOT_ENOUGH_RESOURCE)
    {
        var stack = Need(Tables.consume_inventory.Find(item => item.item_uid == uid), otherwise);
        Need(count > 0 && stack.count >= count, otherwise);
        stack.count -= count;
        if (stack.count == 0) Tables.consume_inventory.Remove(stack);
        return Need(Item.Map_.GetValueOrDefault(stack.item_id), otherwise);
    }

    /// <summary>Uses up exactly so many pieces of the named stacks, all of the right kind.</summary>
    public void Use(List<ItemUIDInfo> stacks, int count, Func<Item, bool> isRight)
    {
        Need(stacks.Sum(stack => stack.item_count) == count);
        foreach (var stack in stacks) Need(isRight(Take(stack.item_uid, stack.item_count)));
    }

    private t_consume_item Stack(ItemId id, int count)
    {
        var stack = Tables.consume_inventory.Find(item => item.item_id == id) ?? Put(Tables.consume_inventory, new t_consume_item { item_id = id });
        stack.count += count;
        return new t_consume_item { item_uid = stack.item_uid, item_id = id, count = count };
    }

    private T Put<T>(List<T> held, T item) where T : t_item
    {
        (item.character_uid, item.item_uid) = (character.Uid, deed.NewId());
        held.Add(item);
        return item;
    }
}
