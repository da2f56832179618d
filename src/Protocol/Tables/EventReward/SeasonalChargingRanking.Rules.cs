namespace TBL.EventReward;

public sealed partial class SeasonalChargingRanking
{
    private ChargingRankingRewardInfo[]? _tiers;

    /// <summary>What the ranks bring at the end of a season, the first ones first.</summary>
    public ChargingRankingRewardInfo[] Tiers =>
        _tiers ??= Array.FindAll(ChargingRankingRewardInfo.Array_, tier => tier.SeasonalChargingRankingGroupID == RefSeasonalChargingRankingGroupID);
}
