namespace TBL.AttendanceReward;

/// <summary>When attendance starts again.</summary>
[Sheet]
public sealed partial class BaseValue
{
    [Key] public readonly int ID;
    public readonly bool ResetEveryMonth;
    public readonly TimeSpan ResetMonthlyTime;
}
