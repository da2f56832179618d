namespace TBL.EventReward;

/// <summary>A reward for attending.</summary>
[Sheet]
public sealed partial class SeasonalAttendanceRewardInfo
{
    [Key] public readonly int SeasonalAttendanceRewardInfoID;
    /// <summary>Group of the row (equals RefSeasonalAttendanceRewardGroupID of its event).</summary>
    public readonly int SeasonalAttendanceRewardGroupID;
    /// <summary>Text id of the reward's line, formatted with CumulativeAttendanceCount as its argument {0}.</summary>
    public readonly int Description;
    /// <summary>Number of days attended at which this reward is due.</summary>
    public readonly byte CumulativeAttendanceCount;
    /// <summary>The reward granted, a FixedReward id.</summary>
    public readonly int RewardID;
}
