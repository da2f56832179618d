namespace DB.game.guild.mine_matching;

/// <summary>What a guild did in a day.</summary>
[Wire(0x8BC37884)]
public partial class t_guild_one_day_activity_point
{
    [Key] public int date;
    [Key] public GuildUid guild_uid;
    public short guild_grade;
    public short guild_mine_grade;
    public short guild_agit_grade;
    [Increase] public int activity_point;
}
