namespace TBL.EventReward;

/// <summary>A reward for attending.</summary>
[Sheet]
public sealed partial class SeasonalAttendanceRewardInfo
{
    [Key] public readonly int SeasonalAttendanceRewardInfoID;
    public readonly int SeasonalAttendanceRewardGroupID;
    public readonly int Description;
    public readonly byte CumulativeAttendanceCount;
    public readonly int RewardID;
}
