namespace TBL.EventReward;

/// <summary>An event of daily attendance.</summary>
[Sheet]
public sealed partial class SeasonalAttendance
{
    [Key] public readonly int SeasonalAttendanceID;
    // The group of SeasonalAttendanceRewardInfo rows that holds this event's rewards.
    public readonly int RefSeasonalAttendanceRewardGroupID;
}
