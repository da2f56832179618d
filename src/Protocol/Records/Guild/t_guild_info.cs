namespace DB.game.guild;

/// <summary>The head of a guild.</summary>
[Wire(0x2278DA1F)]
public partial class t_guild_info : Record
{
    /// <summary>0 while the player has no guild.</summary>
    [Key] public GuildUid guild_uid;

    /// <summary>The emblem: its pattern above the 16th bit, its colour in the lowest byte.</summary>
    public int guild_mark;

    public string guild_name;
    public string guild_public_notice;
    public string guild_private_notice;
    [Increase] public int guild_point;
    [Increase] public short guild_grade;
    [Increase] public int guild_mineral;

    /// <summary>0 while the guild has no territory.</summary>
    [Increase] public short guild_agit_grade;

    [Increase] public short guild_mine_grade;
    [Increase] public short guild_member_count;
    [Stamp] public DateTime guild_last_date;
    public eGuildActivityState guild_activity_state = eGuildActivityState.ACTIVE;
    public eGuildJoinType guild_join_type = eGuildJoinType.Manual;
    [Increase] public int guild_rank;
}
