namespace TBL.EventReward;

public sealed partial class SeasonalCumulativeCharging
{
    private CumulativeChargingRewardInfo[]? _steps;

    /// <summary>The rewards in the order in which they are taken.</summary>
    public CumulativeChargingRewardInfo[] Steps =>
        _steps ??= Array.FindAll(CumulativeChargingRewardInfo.Array_, step => step.SeasonalCumulativeChargingGroupID == RefSeasonalCumulativeChargingGroupID);
}
