namespace DB.guild_ranking;

/// <summary>The day that a ranking of guilds is at.</summary>
[Wire(0x21348637)]
public partial class t_guild_total_ranking_maintenance : Record
{
    [Key] public eTotalGuildRankingType type = eTotalGuildRankingType.Point;
    public DateTime current_day;
}
