namespace TBL.PvpHonorBattle;

/// <summary>A season and its rewards by rank.</summary>
[Sheet]
public sealed partial class SeasonReward
{
    [Key] public readonly int Sequence;
    public readonly int National; // national code of the servers the row applies to
    public readonly int ID;
    public readonly DateTime StartDate; // the season runs after this moment
    public readonly DateTime EndDate; // the season runs before this moment
    [Length(11)] public readonly int[] RankingMin; // best rank of reward band i
    [Length(11)] public readonly int[] RankingMax; // worst rank of band i, inclusive
    [Length(11)] public readonly int[] RewardID; // fixed reward of band i
}
