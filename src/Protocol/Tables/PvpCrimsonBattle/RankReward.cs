namespace TBL.PvpCrimsonBattle;

/// <summary>Rewards by current rank.</summary>
[Sheet]
public sealed partial class RankReward
{
    [Key] public readonly int ID;
    public readonly int RankingMin; // best rank of the band
    public readonly int RankingMax; // worst rank of the band, inclusive
    public readonly int RewardID; // fixed reward of the band
}
