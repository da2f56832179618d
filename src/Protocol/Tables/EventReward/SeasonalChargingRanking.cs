namespace TBL.EventReward;

/// <summary>A ranking of cash charged or spent.</summary>
[Sheet]
public sealed partial class SeasonalChargingRanking
{
    [Key] public readonly int SeasonalChargingChargingRankingID;
    public readonly int RefSeasonalChargingRankingGroupID;
    public readonly eChargingAccumulationType SeasonalChargingRankingType;
    public readonly eMailType SeasonEndRewardSendMailType;
}
