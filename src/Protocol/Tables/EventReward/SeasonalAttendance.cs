namespace TBL.EventReward;

/// <summary>An event of daily attendance.</summary>
[Sheet]
public sealed partial class SeasonalAttendance
{
    [Key] public readonly int SeasonalAttendanceID;
    public readonly int RefSeasonalAttendanceRewardGroupID;
}
