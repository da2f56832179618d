namespace TBL.PlayerTable;

/// <summary>The size of the inventory by the number of extensions, from 0 without gaps.</summary>
[Sheet]
public sealed partial class InventoryExpand
{
    [Key] public readonly short AddCount; // number of expansions this row stands for
    public readonly short InventoryCount; // inventory size after that many expansions
    public readonly eCostType UseCostType; // currency of the cost of the step to this row
    public readonly int UseCostValue; // cost of the step to this row
}
