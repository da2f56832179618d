namespace TBL.PvpCrimsonBattle;

/// <summary>Points of a season by rank.</summary>
[Sheet]
public sealed partial class SeasonPoint
{
    [Key] public readonly int ID;
    public readonly short Ranking;
    public readonly int PointValue; // season score of that rank
}
