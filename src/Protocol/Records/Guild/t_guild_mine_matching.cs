namespace DB.game.guild.mine_matching;

/// <summary>The opponent of a guild in the mine war.</summary>
[Wire(0xE0B3ABF2)]
public partial class t_guild_mine_matching : Record
{
    [Key] public GuildUid guild_uid;
    public int date;
    public GuildUid opponent_guild_uid;
    public GuildUid attacker_guild_uid;
    public bool end;
}
