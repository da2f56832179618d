namespace TBL.EventReward;

/// <summary>A reward for cash charged or spent.</summary>
[Sheet]
public sealed partial class CumulativeChargingRewardInfo
{
    [Key] public readonly int SeasonalCumulativeChargingInfoID;
    public readonly int SeasonalCumulativeChargingGroupID;
    public readonly short RewardListNo; // number of the reward within the group, from 1
    public readonly int Description; // text id of the reward line
    public readonly int ChargingAccumulationValue; // accumulated amount at or above which the reward can be claimed
    public readonly int RewardID;
}
