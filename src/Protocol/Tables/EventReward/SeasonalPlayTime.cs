namespace TBL.EventReward;

/// <summary>An event of playing time.</summary>
[Sheet]
public sealed partial class SeasonalPlayTime
{
    [Key] public readonly int SeasonalPlayTimeID;
    public readonly int RefSeasonalPlayTimeRewardGroupID;
    public readonly eEventResetType PlayTimeAccumulationType;
}
