/*
 * Gathers a guild's head, elites, member lists and mine matching into one record set owned through
 * guild_uid. The three elite layouts share one type, as do the three member lists, so the field
 * that holds a record tells its role.
 */
using DB.game.guild.mine_matching;

namespace DB.game.guild;

/// <summary>All that the servers keep of one guild.</summary>
[Wire(0x801BF9A6), Owner("guild_uid")]
public partial class GuildTables : RecordSet<GuildTables>
{
    public t_guild_info info;
    public t_guild_elite_position guild_agit_elite_position_info;
    public t_guild_elite_position guild_mine_defense_elite_position_info;
    public t_guild_elite_position guild_mine_attack_elite_position_info;
    public List<t_guild_elite> guild_elite_list;
    public List<t_guild_member> guild_member_list;
    public List<t_guild_member> guild_join_approval_request_list;
    public List<t_guild_member> guild_invite_list;
    public t_guild_mine_matching guild_mine_matching;
}
