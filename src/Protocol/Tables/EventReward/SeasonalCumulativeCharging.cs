namespace TBL.EventReward;

/// <summary>An event of charging or spending cash.</summary>
[Sheet]
public sealed partial class SeasonalCumulativeCharging
{
    [Key] public readonly int SeasonalCumulativeChargingID; // event group id of the cumulative charging event
    public readonly int RefSeasonalCumulativeChargingGroupID; // the reward group in CumulativeChargingRewardInfo
    public readonly eChargingAccumulationType ChargingAccumulationType; // what is accumulated
    public readonly eEventResetType ChargingAccumulationResetType; // the period after which the accumulation starts again
}
