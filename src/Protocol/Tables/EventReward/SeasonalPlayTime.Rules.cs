namespace TBL.EventReward;

public sealed partial class SeasonalPlayTime
{
    private SeasonalPlayTimeRewardInfo[]? _steps;

    /// <summary>The rewards in the order in which they are taken.</summary>
    public SeasonalPlayTimeRewardInfo[] Steps =>
        _steps ??= Array.FindAll(SeasonalPlayTimeRewardInfo.Array_, step => step.SeasonalPlayTimeRewardGroupID == RefSeasonalPlayTimeRewardGroupID);
}
