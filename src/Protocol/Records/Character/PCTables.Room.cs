using TBL.Drop;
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

    /// <summary>The most new places that so many draws from a drop can take.</summary>
    public int PlacesForDraws(int dropId, int count = 1)
    {
        if (!Drop.Map_.TryGetValue(dropId, out var drop)) return 0;
        var kinds = drop.NormalDropID.Select(NormalDrop.Map_.GetValueOrDefault).SelectMany(static list => list is null ? [] : list.ItemID.Zip(list.ItemCount)).DistinctBy(static kind => kind.First);
        var places = Math.Min(count, kinds.Sum(kind => Item.Map_.TryGetValue(kind.First, out var item) ? NewStacks(item, kind.Second * count) : 0));
        return drop.ClassDefaultProb > 0 ? places + count : places;
    }

    public static int SizeOfStack(Item item) => Math.Max(item.Stack, (short)1);
}
