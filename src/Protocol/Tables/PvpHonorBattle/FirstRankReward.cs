namespace TBL.PvpHonorBattle;

/// <summary>Rewards for a first best rank, from the best band down.</summary>
[Sheet]
public sealed partial class FirstRankReward
{
    [Key] public readonly int ID;
    public readonly int RankingMin; // best rank of the band
    public readonly int RankingMax; // worst rank of the band, inclusive
    public readonly int RewardID; // fixed reward of the band
}
