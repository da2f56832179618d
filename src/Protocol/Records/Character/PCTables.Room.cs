using TBL.ItemTable;

namespace DB.game;

public partial class PCTables
{
    /// <summary>The places in the bag that are taken. Clothes and what is worn take none.</summary>
    public int UsedRoom => consume_inventory.Count + inventory.Count;

    /// <summary>The new places that so many more of an item need once its stacks are full.</summary>
    public int NewStacks(Item item, int count)
    {
        var size = SizeOfStack(item);
        foreach (var stack in consume_inventory)
            if (stack.item_id == item.ID && stack.count < size) count = Math.Max(0, stack.count + count - size);
        return (int)(((long)count + size - 1) / size);
    }

    public static int SizeOfStack(Item item) => Math.Max(item.Stack, (short)1);
}
