namespace TBL.EventReward;

/// <summary>An event of playing time.</summary>
[Sheet]
public sealed partial class SeasonalPlayTime
{
    /// <summary>Event group id of the play-time event.</summary>
    [Key] public readonly int SeasonalPlayTimeID;
    /// <summary>The reward group in SeasonalPlayTimeRewardInfo.</summary>
    public readonly int RefSeasonalPlayTimeRewardGroupID;
    /// <summary>The period over which play time is accumulated.</summary>
    public readonly eEventResetType PlayTimeAccumulationType;
}
