namespace TBL.ClientOnlyTable;

/// <summary>The inventory tab of a kind of item.</summary>
[Sheet]
public sealed partial class InventorySortType
{
    [Key] public readonly eInvenItemType ItemInvenType;
    /// <summary>The inventory sub-tab that lists it.</summary>
    public readonly eInvenTabType SubCategory;
}
