namespace TBL.PlayerTable;

/// <summary>The size of the inventory by the number of extensions, from 0 without gaps.</summary>
[Sheet]
public sealed partial class InventoryExpand
{
    [Key] public readonly short AddCount;
    public readonly short InventoryCount;
    public readonly eCostType UseCostType;
    public readonly int UseCostValue;
}
