/*
 * Uses InventoryAddCount as a zero-based index into the inventory rows; past the end the first row
 * answers, and an empty table gives 0.
 */
using TBL.Guardian;

namespace DB.game;

public partial class t_guardian_info
{
    /// <summary>How many guardians the character can have.</summary>
    public int MaxInventoryCount
    {
        get
        {
            var rows = GuardianInventory.Array_;
            return (rows.ElementAtOrDefault(InventoryAddCount) ?? rows.FirstOrDefault())?.InventoryCount ?? 0;
        }
    }
}
