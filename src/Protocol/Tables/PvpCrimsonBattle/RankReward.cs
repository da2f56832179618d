namespace TBL.PvpCrimsonBattle;

/// <summary>Rewards by current rank.</summary>
[Sheet]
public sealed partial class RankReward
{
    [Key] public readonly int ID;
    /// <summary>Best rank of the band.</summary>
    public readonly int RankingMin;
    /// <summary>Worst rank of the band, inclusive.</summary>
    public readonly int RankingMax;
    /// <summary>Fixed reward of the band.</summary>
    public readonly int RewardID;
}
