using TBL.ItemBuff;
using TBL.ItemTable;

namespace Game;

/// <summary>A kind of buff potion that the character carries.</summary>
public sealed class BuffItemData(Item itemData, ItemBuff buffData)
{
    public Item itemData { get; } = itemData;

    public ItemBuff buffData { get; } = buffData;

    /// <summary>Those of all stacks.</summary>
    public int Count { get; set; }
}
