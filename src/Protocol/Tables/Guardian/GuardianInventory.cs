namespace TBL.Guardian;

/// <summary>The guardian inventory by the number of extensions, from 0 without gaps.</summary>
[Sheet]
public sealed partial class GuardianInventory
{
    [Key] public readonly short AddCount;
    public readonly short InventoryCount;
    public readonly eCostType UseCostType;
    public readonly int UseCostValue;
}
