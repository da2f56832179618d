namespace TBL.EventReward;

public sealed partial class SeasonalAttendance
{
    private SeasonalAttendanceRewardInfo[]? _steps;

    /// <summary>The rewards in the order in which they are taken, one a day.</summary>
    public SeasonalAttendanceRewardInfo[] Steps =>
        _steps ??= Array.FindAll(SeasonalAttendanceRewardInfo.Array_, step => step.SeasonalAttendanceRewardGroupID == RefSeasonalAttendanceRewardGroupID);
}
