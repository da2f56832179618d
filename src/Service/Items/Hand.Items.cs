using DB.game;
using OutGame;
using TBL.ItemTable;

namespace Service;

// Things. Whoever has too little, or no room, ends the deed.
internal sealed partial class Hand
{
    /// <summary>What still fits into one message.</summary>
    public const int MostItems = 2500;

    /// <summary>Below 0 when the bag holds more than it should.</summary>
    public int Room => (Tables.character.MaxInventoryCount is > 0 and var size ? Math.Min(size, MostItems) : MostItems) - Tables.UsedRoom;

    /// <summary>A reward of several things, with what the client shows of it.</summary>
    public Rewards Reward(eRewardReasonType reason) => new(deed, this, reason);

    /// <summary>A piece of equipment, worn or not.</summary>
    public t_equip_item Equipment(ItemUid uid, eSERVER_ERROR otherwise = eSERVER_ERROR.FAILURE) => Need(Tables.FindEquipItem(uid), otherwise);

    /// <summary>Whether so many of an item find a place. Costumes need none.</summary>
    public bool HasRoomFor(ItemId id, int count) => Item.Map_.GetValueOrDefault(id) is not { } item || item.ItemGroupType switch
    {
        eItemGroupType.Equipment => Room > 0,
        eItemGroupType.Consume => Tables.NewStacks(item, count) is var places && (places == 0 || places <= Room),
        _ => true,
    };

    /// <summary>Adds an item; returns the row to show, or null for an item that does not exist.</summary>
    /// <param name="isWorn">It takes the place of what is worn, and none in the bag.</param>
    public t_item? Give(ItemId id, int count, bool isWorn = false)
    {
        if (Item.Map_.GetValueOrDefault(id) is { } item) TallyFind(item, count);
        return GiveBack(id, count, isWorn);
    }

    /// <summary>The same with what the character had before, so that no mission counts it as found.</summary>
    public t_item? GiveBack(ItemId id, int count, bool isWorn = false)
    {
        if (Item.Map_.GetValueOrDefault(id) is not { } item) return null;
        Need(isWorn || HasRoomFor(id, count), eSERVER_ERROR.INVENTORY_FULL);
        ItemBook.Note(id);
        return item.ItemGroupType switch
        {
            eItemGroupType.Equipment => Forge(id),
            eItemGroupType.Costume => Put(Tables.costume_inventory, new t_costume_equip_item { item_id = id }),
            eItemGroupType.Consume => Stack(item, count),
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

    /// <summary>Uses up so many pieces of a kind, whichever they are.</summary>
    public void Use(eInvenItemType kind, int count) => Use(stack => stack.GetInventoryType() == kind, count);

    public void UseItem(int id, int count) => Use(stack => stack.item_id == id, count);

    /// <summary>Makes one of stacks that need not be several; false when there are none.</summary>
    public bool MergeStacks()
    {
        var halves = Tables.consume_inventory.Where(static stack => stack.tbl_item is { } item && stack.count < PCTables.SizeOfStack(item))
            .GroupBy(static stack => (stack.item_id, stack.expire_date)).Where(static same => same.Count() > 1).ToArray();
        foreach (var same in halves)
        {
            var (size, left) = (PCTables.SizeOfStack(same.First().tbl_item!), same.Sum(static stack => stack.count));
            foreach (var stack in same)
            {
                stack.count = Math.Min(left, size);
                left -= stack.count;
            }
        }
        return Tables.consume_inventory.RemoveAll(static stack => stack.count == 0) + halves.Length > 0;
    }

    /// <summary>What cannot be sold to others goes first.</summary>
    private void Use(Func<t_consume_item, bool> isRight, int count)
    {
        foreach (var stack in Tables.consume_inventory.Where(isRight).OrderBy(static stack => stack.IsTradeable()).ToArray())
        {
            if (count <= 0) return;
            var taken = Math.Min(stack.count, count);
            Take(stack.item_uid, taken);
            count -= taken;
        }
        Need(count <= 0, eSERVER_ERROR.NOT_ENOUGH_RESOURCE);
    }

    private t_equip_item Forge(ItemId id)
    {
        var piece = Put(Tables.inventory, new t_equip_item { item_id = id });
        Sockets.Cut(piece, deed.Random);
        return piece;
    }

    private t_consume_item Stack(Item item, int count)
    {
        var size = PCTables.SizeOfStack(item);
        var shown = new t_consume_item { item_id = item.ID, count = count };
        for (var left = count; left > 0;)
        {
            var stack = Tables.consume_inventory.Find(held => held.item_id == item.ID && held.count < size)
                ?? Put(Tables.consume_inventory, new t_consume_item { item_id = item.ID });
            var added = Math.Min(left, size - stack.count);
            stack.count += added;
            left -= added;
            shown.item_uid = stack.item_uid;
        }
        return shown;
    }

    private T Put<T>(List<T> held, T item) where T : t_item
    {
        (item.character_uid, item.item_uid) = (character.Uid, deed.NewId());
        held.Add(item);
        return item;
    }
}
