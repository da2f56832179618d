namespace TBL.Ranking;

/// <summary>Reward and title of a group of ranks.</summary>
[Sheet]
public sealed partial class Ranking
{
    [Key] public readonly short ID;
    public readonly ContentsType ContentsType;
    /// <summary>Text id of the ranking's name (the first row of a ranking names its tab).</summary>
    public readonly int ContentsMsgID;
    public readonly int BenefitMsg;
    /// <summary>Fixed reward given to the group.</summary>
    public readonly int Reward_ID;
    /// <summary>The rank the row stands for in the side list of top ranks (rank 1, 2, 3, …).</summary>
    public readonly int RankGroup;
    /// <summary>Best rank of the group, shown as its range.</summary>
    public readonly int Rank_Min;
    /// <summary>Worst rank of the group, inclusive.</summary>
    public readonly int Rank_Max;
}
