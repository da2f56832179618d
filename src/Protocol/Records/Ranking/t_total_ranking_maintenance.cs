namespace DB.game.ranking;

/// <summary>The day that a ranking of characters is at.</summary>
[Wire(0x1ACE9092)]
public partial class t_total_ranking_maintenance : Record
{
    [Key] public eTotalRankingType type = eTotalRankingType.PvPKillCount;
    public DateTime current_day;
}
