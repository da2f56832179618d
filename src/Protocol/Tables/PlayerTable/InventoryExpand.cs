namespace TBL.PlayerTable;

/// <summary>The size of the inventory by the number of extensions, from 0 without gaps.</summary>
[Sheet]
public sealed partial class InventoryExpand
{
    /// <summary>Number of expansions this row stands for.</summary>
    [Key] public readonly short AddCount;
    /// <summary>Inventory size after that many expansions.</summary>
    public readonly short InventoryCount;
    /// <summary>Currency of the cost of the step to this row.</summary>
    public readonly eCostType UseCostType;
    /// <summary>Cost of the step to this row.</summary>
    public readonly int UseCostValue;
}
