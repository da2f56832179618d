namespace TBL.AttendanceReward;

/// <summary>When attendance starts again.</summary>
[Sheet]
public sealed partial class BaseValue
{
    [Key] public readonly int ID;
    public readonly bool ResetEveryMonth; // the attendance board starts again every month
    public readonly TimeSpan ResetMonthlyTime; // time of day of the monthly reset
}
