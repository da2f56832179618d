namespace TBL.Ranking;

/// <summary>Reward and title of a group of ranks.</summary>
[Sheet]
public sealed partial class Ranking
{
    [Key] public readonly short ID;
    public readonly ContentsType ContentsType;
    public readonly int ContentsMsgID; // text id of the ranking's name (the first row of a ranking names its tab)
    public readonly int BenefitMsg;
    public readonly int Reward_ID; // fixed reward given to the group
    public readonly int RankGroup; // the rank the row stands for in the side list of top ranks (rank 1, 2, 3, …)
    public readonly int Rank_Min; // best rank of the group, shown as its range
    public readonly int Rank_Max; // worst rank of the group, inclusive
}
