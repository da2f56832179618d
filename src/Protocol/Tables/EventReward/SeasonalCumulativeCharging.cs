namespace TBL.EventReward;

/// <summary>An event of charging or spending cash.</summary>
[Sheet]
public sealed partial class SeasonalCumulativeCharging
{
    /// <summary>Event group id of the cumulative charging event.</summary>
    [Key] public readonly int SeasonalCumulativeChargingID;
    /// <summary>The reward group in CumulativeChargingRewardInfo.</summary>
    public readonly int RefSeasonalCumulativeChargingGroupID;
    /// <summary>What is accumulated.</summary>
    public readonly eChargingAccumulationType ChargingAccumulationType;
    /// <summary>The period after which the accumulation starts again.</summary>
    public readonly eEventResetType ChargingAccumulationResetType;
}
