/*
 * Carries the guild's and its master's details along with the invitation, so a list of invitations
 * can be shown from these rows alone.
 */
namespace DB.game.pc.guild;

/// <summary>A guild that invited a character.</summary>
[Wire(0x0E2F2B52)]
public partial class t_guild_invited : Record
{
    [Key] public CharacterUid character_uid;
    /// <summary>
    /// Forms the key with character_uid, so a character can hold invitations from several guilds,
    /// but one from each.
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
    public DateTime guild_accept_date;
    public CharacterUid guild_master_character_uid;
    public eCharacterClassType guild_master_class_type;
    public short guild_master_character_level;
    public string guild_master_character_name;
}
