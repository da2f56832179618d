namespace TBL.EventReward;

/// <summary>A reward for attending.</summary>
[Sheet]
public sealed partial class SeasonalAttendanceRewardInfo
{
    [Key] public readonly int SeasonalAttendanceRewardInfoID;
    public readonly int SeasonalAttendanceRewardGroupID; // group of the row (equals RefSeasonalAttendanceRewardGroupID of its event)
    public readonly int Description; // text id of the reward's line, formatted with CumulativeAttendanceCount as its argument {0}
    public readonly byte CumulativeAttendanceCount; // number of days attended at which this reward is due
    public readonly int RewardID; // the reward granted, a FixedReward id
}
