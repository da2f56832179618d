namespace TBL.RevivalTable;

/// <summary>Price of the n-th revival in the fields.</summary>
[Sheet]
public sealed partial class FieldRevivalCostInfo
{
    [Key] public readonly short RevivalID;
    public readonly short CashReviveCount;
    public readonly short NormalFieldCash;
    public readonly short PvPFieldCash;
}
