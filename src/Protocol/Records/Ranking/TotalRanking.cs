/*
 * Pairs each ranking of characters with the records of the same quantity. Kill records have the
 * date in their key and so count by day, while the other three use a record without a date.
 */
namespace DB.game.ranking;

/// <summary>The daily rankings of characters and the records they are drawn from.</summary>
[Wire(0xE19B2FDF)]
public partial class TotalRanking : RecordSet<TotalRanking>
{
    public List<t_total_ranking_maintenance> total_maintenance;
    public List<t_total_ranking> ranking_pvp_kill;
    public List<t_daily_total_record> record_pvp_kill;
    public List<t_total_ranking> ranking_battle_power;
    public List<t_total_record> record_battle_power;
    public List<t_total_ranking> ranking_item_level;
    public List<t_total_record> record_item_level;
    public List<t_total_ranking> ranking_boss_kill_count;
    public List<t_total_record> record_boss_kill_count;
}
