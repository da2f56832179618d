namespace DB.game.pc.guild;

/// <summary>The guild of a character, its requests to guilds and their invitations.</summary>
[Wire(0xBEB63F0B), Owner("character_uid")]
public partial class GuildInfo : RecordSet<GuildInfo>
{
    public t_guild_info guild_info;
    public List<t_guild_join_request> guild_join_request_list;
    public List<t_guild_invited> guild_invited_list;
}
