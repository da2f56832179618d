namespace TBL.EventReward;

/// <summary>A ranking of cash charged or spent.</summary>
[Sheet]
public sealed partial class SeasonalChargingRanking
{
    [Key] public readonly int SeasonalChargingChargingRankingID;
    // The group of TBL.EventReward.ChargingRankingRewardInfo rows that holds the rewards by rank range.
    public readonly int RefSeasonalChargingRankingGroupID;
    public readonly eChargingAccumulationType SeasonalChargingRankingType;
    /// <summary>Mail kind in which the season-end reward is sent.</summary>
    public readonly eMailType SeasonEndRewardSendMailType;
}
