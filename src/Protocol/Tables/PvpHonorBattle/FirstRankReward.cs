namespace TBL.PvpHonorBattle;

/// <summary>Rewards for a first best rank, from the best band down.</summary>
[Sheet]
public sealed partial class FirstRankReward
{
    [Key] public readonly int ID;
    public readonly int RankingMin;
    public readonly int RankingMax;
    public readonly int RewardID;
}
