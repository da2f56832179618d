/*
 * Repeats fields of t_guild_info beside those of the guild's master, so a list entry can be shown
 * from this record alone. The key is guild_uid without the day, so a guild has one row, not one
 * for each day.
 */
namespace DB.game.guild.recommend;

/// <summary>A guild that characters without one are shown.</summary>
[Wire(0x31D3123D)]
public partial class t_guild_recommend : Record
{
    [Key] public GuildUid guild_uid;

    /// <summary>The day as yyyymmdd.</summary>
    public int guild_recommend_ymd_date;

    public int guild_mark;
    public string guild_name;
    public short guild_grade;
    public short guild_member_count;
    public short guild_agit_grade;
    public short guild_mine_grade;
    public DateTime guild_last_date;
    /// <summary>
    /// Both states start with a named value, so a new record does not depend on which member of the
    /// enum is 0.
    /// </summary>
    public eGuildActivityState guild_activity_state = eGuildActivityState.ACTIVE;
    public eGuildJoinType guild_join_type = eGuildJoinType.Manual;
    public CharacterUid guild_master_character_uid;
    public eCharacterClassType guild_master_class_type;
    public short guild_master_character_level;
    public string guild_master_character_name;
    public int guild_member_avg_battle_power;
    public int guild_rank;
}
