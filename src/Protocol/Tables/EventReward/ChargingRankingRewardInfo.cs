namespace TBL.EventReward;

/// <summary>A reward by rank.</summary>
[Sheet]
public sealed partial class ChargingRankingRewardInfo
{
    [Key] public readonly int SeasonalChargingRankingInfoID;
    /// <summary>Reward group of a charging-ranking event.</summary>
    public readonly int SeasonalChargingRankingGroupID;
    /// <summary>Text id of the reward line.</summary>
    public readonly int Description;
    /// <summary>First rank of the range.</summary>
    public readonly int StartRanking;
    /// <summary>Last rank of the range.</summary>
    public readonly int EndRanking;
    /// <summary>Fixed reward for the ranks of the range.</summary>
    public readonly int RewardID;
}
