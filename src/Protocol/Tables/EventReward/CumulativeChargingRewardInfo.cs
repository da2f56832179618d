namespace TBL.EventReward;

/// <summary>A reward for cash charged or spent.</summary>
[Sheet]
public sealed partial class CumulativeChargingRewardInfo
{
    [Key] public readonly int SeasonalCumulativeChargingInfoID;
    public readonly int SeasonalCumulativeChargingGroupID;
    /// <summary>Number of the reward within the group, from 1.</summary>
    public readonly short RewardListNo;
    /// <summary>Text id of the reward line.</summary>
    public readonly int Description;
    /// <summary>Accumulated amount at or above which the reward can be claimed.</summary>
    public readonly int ChargingAccumulationValue;
    public readonly int RewardID;
}
