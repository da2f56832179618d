namespace TBL.EventReward;

/// <summary>An event of charging or spending cash.</summary>
[Sheet]
public sealed partial class SeasonalCumulativeCharging
{
    [Key] public readonly int SeasonalCumulativeChargingID;
    public readonly int RefSeasonalCumulativeChargingGroupID;
    public readonly eChargingAccumulationType ChargingAccumulationType;
    public readonly eEventResetType ChargingAccumulationResetType;
}
