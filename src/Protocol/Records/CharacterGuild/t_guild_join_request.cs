/*
 * Mirrors the invitation record for the opposite direction, with the guild's details in the row,
 * but has no level for the master.
 */
namespace DB.game.pc.guild;

/// <summary>A guild that a character asked to join.</summary>
[Wire(0xF6FD518C)]
public partial class t_guild_join_request : Record
{
    [Key] public CharacterUid character_uid;
    /// <summary>
    /// Part of the key, so a character has at most one request per guild.
    /// </summary>
    [Key] public GuildUid guild_uid;
    public int guild_mark;
    public string guild_name;
    public short guild_grade;
    public string guild_public_notice;
    public short guild_member_count;
    public short guild_agit_grade;
    public int guild_contribution;
    public eGuildActivityState guild_activity_state = eGuildActivityState.ACTIVE;
    public int guild_member_avg_battle_power;
    public CharacterUid guild_master_character_uid;
    public eCharacterClassType guild_master_class_type;
    public string guild_master_character_name;
    public DateTime guild_join_request_date;
}
