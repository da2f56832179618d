namespace TBL.Ranking;

/// <summary>Reward and title of a group of ranks.</summary>
[Sheet]
public sealed partial class Ranking
{
    [Key] public readonly short ID;
    public readonly ContentsType ContentsType;
    public readonly int ContentsMsgID;
    public readonly int BenefitMsg;
    public readonly int Reward_ID;
    public readonly int RankGroup;
    public readonly int Rank_Min;
    public readonly int Rank_Max;
}
