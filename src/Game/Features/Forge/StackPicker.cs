using DB;
using DB.game;
using OutGame;

namespace Game;

/// <summary>Chooses from which stacks something is used up.</summary>
internal static class StackPicker
{
    /// <summary>Stack by stack until there is enough; all of them when there is too little.</summary>
    public static List<ItemUIDInfo> Take(IEnumerable<t_consume_item> stacks, int need)
    {
        List<ItemUIDInfo> taken = [];
        foreach (var stack in stacks)
        {
            if (need <= 0) break;
            var count = Math.Min(stack.count, need);
            taken.Add(new ItemUIDInfo { item_uid = stack.item_uid, item_count = (short)count });
            need -= count;
        }
        return taken;
    }

    /// <summary>What cannot be sold to others goes first, then the largest stack.</summary>
    public static IEnumerable<t_consume_item> InOrder(TBL.ItemTable.ContentsUseLink material) =>
        RecordHost.Player.consume_inventory.Where(stack => material.Contains(stack.item_id)).OrderBy(static stack => stack.IsTradeable()).ThenByDescending(static stack => stack.count);
}
