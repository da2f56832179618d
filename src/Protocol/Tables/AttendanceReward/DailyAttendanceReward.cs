namespace TBL.AttendanceReward;

/// <summary>A day on the board of a month.</summary>
[Sheet]
public sealed partial class DailyAttendanceReward
{
    [Key] public readonly int ID;
    public readonly int MonthGroup;
    public readonly int DayIndex;
    public readonly short SetRewardFX;
    public readonly int RewardID;
}
