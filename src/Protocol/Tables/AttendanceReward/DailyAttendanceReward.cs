namespace TBL.AttendanceReward;

/// <summary>A day on the board of a month.</summary>
[Sheet]
public sealed partial class DailyAttendanceReward
{
    [Key] public readonly int ID;
    public readonly int MonthGroup; // the month of the year (1 to 12) whose board the row belongs to
    public readonly int DayIndex; // position of the day on the board
    public readonly short SetRewardFX; // effect setting of the day's reward
    public readonly int RewardID; // the day's fixed reward (TBL.RewardTable.FixedReward)
}
