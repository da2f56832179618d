namespace TBL.PvpHonorBattle;

/// <summary>A season and its rewards by rank.</summary>
[Sheet]
public sealed partial class SeasonReward
{
    [Key] public readonly int Sequence;
    /// <summary>National code of the servers the row applies to.</summary>
    public readonly int National;
    public readonly int ID;
    /// <summary>The season runs after this moment.</summary>
    public readonly DateTime StartDate;
    /// <summary>The season runs before this moment.</summary>
    public readonly DateTime EndDate;
    /// <summary>Best rank of reward band i.</summary>
    [Length(11)] public readonly int[] RankingMin;
    /// <summary>Worst rank of band i, inclusive.</summary>
    [Length(11)] public readonly int[] RankingMax;
    /// <summary>Fixed reward of band i.</summary>
    [Length(11)] public readonly int[] RewardID;
}
