using DB.game.ranking;

namespace DB.guild_ranking;

/// <summary>A place in a daily ranking of guilds.</summary>
[Wire(0x415841AD)]
public partial class t_guild_total_ranking : t_total_ranking
{
    public int member_count;
}
