/*
 * Holds one nation's season and its rank bands.
 */
namespace TBL.PvpCrimsonBattle;

/// <summary>A season and its rewards by rank.</summary>
[Sheet]
public sealed partial class SeasonReward
{
    [Key] public readonly int Sequence;
    public readonly int National;
    public readonly int ID;
    public readonly DateTime StartDate;
    /// <summary>
    /// Exclusive: at this instant the season has already ended.
    /// </summary>
    public readonly DateTime EndDate;
    /// <summary>
    /// Band i spans RankingMin[i] to RankingMax[i] inclusive and pays RewardID[i].
    /// </summary>
    [Length(8)] public readonly int[] RankingMin;
    [Length(8)] public readonly int[] RankingMax;
    [Length(8)] public readonly int[] RewardID;
}
