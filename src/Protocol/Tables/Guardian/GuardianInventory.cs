namespace TBL.Guardian;

/// <summary>The guardian inventory by the number of extensions, from 0 without gaps.</summary>
[Sheet]
public sealed partial class GuardianInventory
{
    /// <summary>Number of extensions bought (0 for the starting size).</summary>
    [Key] public readonly short AddCount;
    /// <summary>Guardian inventory size after AddCount extensions.</summary>
    public readonly short InventoryCount;
    /// <summary>Currency of this extension step.</summary>
    public readonly eCostType UseCostType;
    /// <summary>Price of this extension step.</summary>
    public readonly int UseCostValue;
}
