namespace DB.game.guild;

/// <summary>A member of a guild, or a character that wants to be one.</summary>
[Wire(0x619E7B6B)]
public partial class t_guild_member : Record
{
    [Key] public GuildUid guild_uid;
    [Key] public CharacterUid character_uid;
    public eGuildMemberAuthority guild_authority;
    public eCharacterClassType class_type;
    public string character_name;
    [Increase] public short level;
    [Increase] public int battle_power;
    [Increase] public int character_mineral;
    [Increase] public int character_contribution;

    /// <summary>The day of the member's last attendance.</summary>
    [Stamp] public DateTime activitie_attendance_date;

    [Increase] public int activitie_attendance_elite_level_index;
    [Stamp, Length(20)] public DateTime[] activitie_update_date_list;
    [Increase, Length(20)] public short[] guild_one_day_activitie_list;
    public DateTime create_date;
    [Stamp] public DateTime last_online_date;
    public bool is_online;
}
