namespace TBL.Guardian;

/// <summary>The guardian inventory by the number of extensions, from 0 without gaps.</summary>
[Sheet]
public sealed partial class GuardianInventory
{
    [Key] public readonly short AddCount; // number of extensions bought (0 for the starting size)
    public readonly short InventoryCount; // guardian inventory size after AddCount extensions
    public readonly eCostType UseCostType; // currency of this extension step
    public readonly int UseCostValue; // price of this extension step
}
