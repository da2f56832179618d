namespace TBL.RevivalTable;

/// <summary>Waiting times and prices of a revival.</summary>
[Sheet]
public sealed partial class Revival
{
    [Key] public readonly short RevivalID;
    public readonly short CashReviveCount;
    public readonly short NeedCash; // cash cost of a revive
    public readonly short ReviveCount; // which revive (1 for the first) the row's cost applies to
    public readonly short NeedTime; // in the row of id 1: seconds that another player must help a fallen one
    public readonly float PlayHP;
}
