namespace TBL.RevivalTable;

/// <summary>Waiting times and prices of a revival.</summary>
[Sheet]
public sealed partial class Revival
{
    [Key] public readonly short RevivalID;
    public readonly short CashReviveCount;
    public readonly short NeedCash;
    public readonly short ReviveCount;
    public readonly short NeedTime;
    public readonly float PlayHP;
}
