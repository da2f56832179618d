namespace TBL.EventReward;

/// <summary>An event of playing time.</summary>
[Sheet]
public sealed partial class SeasonalPlayTime
{
    [Key] public readonly int SeasonalPlayTimeID; // event group id of the play-time event
    public readonly int RefSeasonalPlayTimeRewardGroupID; // the reward group in SeasonalPlayTimeRewardInfo
    public readonly eEventResetType PlayTimeAccumulationType; // the period over which play time is accumulated
}
