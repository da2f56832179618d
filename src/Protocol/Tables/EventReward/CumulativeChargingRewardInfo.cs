namespace TBL.EventReward;

/// <summary>A reward for cash charged or spent.</summary>
[Sheet]
public sealed partial class CumulativeChargingRewardInfo
{
    [Key] public readonly int SeasonalCumulativeChargingInfoID;
    public readonly int SeasonalCumulativeChargingGroupID;
    public readonly short RewardListNo;
    public readonly int Description;
    public readonly int ChargingAccumulationValue;
    public readonly int RewardID;
}
