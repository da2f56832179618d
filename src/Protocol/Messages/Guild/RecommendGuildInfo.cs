/*
 * Describes one guild by its identity, standing and size, together with the identity, class and
 * level of its master.
 */
namespace MultiGame;

/// <summary>A guild that is offered to a player.</summary>
[Wire(0x3492CB47)]
public partial class RecommendGuildInfo
{
    public GuildUid guild_uid;
    public int guild_mark;
    public string guild_name;
    public int guild_point;
    public short guild_grade;
    public int guild_mineral;
    public short guild_member_count;
    public short guild_agit_grade;
    public DateTime guild_last_date;
    /// <summary>
    /// A new instance starts as ACTIVE and Manual until something assigns other values, so a value
    /// left unset reads as these two.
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
