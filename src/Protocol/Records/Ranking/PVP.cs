/*
 * Gathers the standings and fought battles of honor and crimson battles. Earlier standings use the
 * same row type as current ones, and no field names the period, so the list must tell it.
 */
namespace DB.game.ranking;

/// <summary>The rankings and results of battles between players.</summary>
[Wire(0x61D7A7AA)]
public partial class PVP : RecordSet<PVP>
{
    public List<t_pvp_honor_ranking> pvp_honor_two_previous;
    public List<t_pvp_honor_ranking> pvp_honor_previous;
    public List<t_pvp_honor_ranking> pvp_honor;
    public List<t_pvp_honor_result> pvp_honor_result;
    public List<t_pvp_crimson_battle> pvp_crimson_battle_previous;
    public List<t_pvp_crimson_battle> pvp_crimson_battle;
    public List<t_pvp_crimson_battle_result> pvp_crimson_battle_result;
    public List<t_pvp_maintenance> pvp_maintenance;
}
