namespace TBL.EventReward;

/// <summary>A reward by rank.</summary>
[Sheet]
public sealed partial class ChargingRankingRewardInfo
{
    [Key] public readonly int SeasonalChargingRankingInfoID;
    public readonly int SeasonalChargingRankingGroupID; // reward group of a charging-ranking event
    public readonly int Description; // text id of the reward line
    public readonly int StartRanking; // first rank of the range
    public readonly int EndRanking; // last rank of the range
    public readonly int RewardID; // fixed reward for the ranks of the range
}
