namespace TBL.RevivalTable;

/// <summary>Waiting times and prices of a revival.</summary>
[Sheet]
public sealed partial class Revival
{
    [Key] public readonly short RevivalID;
    public readonly short CashReviveCount;
    /// <summary>Cash cost of a revive.</summary>
    public readonly short NeedCash;
    /// <summary>Which revive (1 for the first) the row's cost applies to.</summary>
    public readonly short ReviveCount;
    /// <summary>In the row of id 1: seconds that another player must help a fallen one.</summary>
    public readonly short NeedTime;
    public readonly float PlayHP;
}
