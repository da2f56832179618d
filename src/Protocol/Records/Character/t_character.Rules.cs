using TBL.PlayerTable;

namespace DB.game;

public partial class t_character
{
    /// <summary>How many items the bag holds.</summary>
    public int MaxInventoryCount => InventoryExpand.Array_.ElementAtOrDefault(inventory_expansion_count)?.InventoryCount ?? 0;
}
