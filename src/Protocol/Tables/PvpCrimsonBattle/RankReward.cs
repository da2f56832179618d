namespace TBL.PvpCrimsonBattle;

/// <summary>Rewards by current rank.</summary>
[Sheet]
public sealed partial class RankReward
{
    [Key] public readonly int ID;
    public readonly int RankingMin;
    public readonly int RankingMax;
    public readonly int RewardID;
}
