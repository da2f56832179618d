namespace TBL.AttendanceReward;

/// <summary>A day on the board of a month.</summary>
[Sheet]
public sealed partial class DailyAttendanceReward
{
    [Key] public readonly int ID;
    /// <summary>The month of the year (1 to 12) whose board the row belongs to.</summary>
    public readonly int MonthGroup;
    /// <summary>Position of the day on the board.</summary>
    public readonly int DayIndex;
    /// <summary>Effect setting of the day's reward.</summary>
    public readonly short SetRewardFX;
    /// <summary>The day's fixed reward (TBL.RewardTable.FixedReward).</summary>
    public readonly int RewardID;
}
