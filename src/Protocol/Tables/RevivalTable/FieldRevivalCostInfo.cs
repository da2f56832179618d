namespace TBL.RevivalTable;

/// <summary>Price of the n-th revival in the fields.</summary>
[Sheet]
public sealed partial class FieldRevivalCostInfo
{
    [Key] public readonly short RevivalID;
    /// <summary>The revive number that the row prices: 1 for the first revive, 2 for the second, and so on.</summary>
    public readonly short CashReviveCount;
    /// <summary>Price of that revive in a zone that is not marked PvP.</summary>
    public readonly short NormalFieldCash;
    /// <summary>Price of that revive in a zone marked PvP.</summary>
    public readonly short PvPFieldCash;
}
