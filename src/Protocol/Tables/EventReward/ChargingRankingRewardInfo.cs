namespace TBL.EventReward;

/// <summary>A reward by rank.</summary>
[Sheet]
public sealed partial class ChargingRankingRewardInfo
{
    [Key] public readonly int SeasonalChargingRankingInfoID;
    public readonly int SeasonalChargingRankingGroupID;
    public readonly int Description;
    public readonly int StartRanking;
    public readonly int EndRanking;
    public readonly int RewardID;
}
