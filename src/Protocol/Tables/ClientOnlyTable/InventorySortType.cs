namespace TBL.ClientOnlyTable;

/// <summary>The inventory tab of a kind of item.</summary>
[Sheet]
public sealed partial class InventorySortType
{
    [Key] public readonly eInvenItemType ItemInvenType;
    public readonly eInvenTabType SubCategory; // the inventory sub-tab that lists it
}
