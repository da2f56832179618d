namespace TBL.PvpCrimsonBattle;

/// <summary>Points of a season by rank.</summary>
[Sheet]
public sealed partial class SeasonPoint
{
    [Key] public readonly int ID;
    public readonly short Ranking;
    /// <summary>Season score of that rank.</summary>
    public readonly int PointValue;
}
