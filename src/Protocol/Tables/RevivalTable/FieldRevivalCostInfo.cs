namespace TBL.RevivalTable;

/// <summary>Price of the n-th revival in the fields.</summary>
[Sheet]
public sealed partial class FieldRevivalCostInfo
{
    [Key] public readonly short RevivalID;
    public readonly short CashReviveCount; // the revive number that the row prices: 1 for the first revive, 2 for the second, and so on
    public readonly short NormalFieldCash; // price of that revive in a zone that is not marked PvP
    public readonly short PvPFieldCash; // price of that revive in a zone marked PvP
}
