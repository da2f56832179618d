/*
 * Holds two guild rankings whose rows have the same type, so only the list tells points from
 * battle power.
 */
namespace DB.guild_ranking;

/// <summary>The daily rankings of guilds.</summary>
[Wire(0x71EB4049)]
public partial class GuildTotalRanking : RecordSet<GuildTotalRanking>
{
    public List<t_guild_total_ranking_maintenance> guild_maintenance;
    public List<t_guild_total_ranking> ranking_guild_point;
    public List<t_guild_total_ranking> ranking_guild_battle_power;
}
