namespace TBL.AttendanceReward;

/// <summary>When attendance starts again.</summary>
[Sheet]
public sealed partial class BaseValue
{
    [Key] public readonly int ID;
    /// <summary>The attendance board starts again every month.</summary>
    public readonly bool ResetEveryMonth;
    /// <summary>Time of day of the monthly reset.</summary>
    public readonly TimeSpan ResetMonthlyTime;
}
