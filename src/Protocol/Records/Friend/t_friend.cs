namespace DB.game.friend;

/// <summary>A friend of a character.</summary>
[Wire(0xC39C04F4)]
public partial class t_friend : Record
{
    [Key] public CharacterUid character_uid;
    [Key] public CharacterUid friend_character_uid;

    /// <summary>When the character last sent this friend a present.</summary>
    [Stamp] public DateTime send_point_date;

    /// <summary>Above 0, whispers with this friend are blocked.</summary>
    [Increase] public sbyte is_allow_whisper;

    [Stamp] public DateTime friend_date;
    public eCharacterClassType friend_class_type;
    public short friend_character_level;
    public int friend_battle_power;
    public string friend_character_name;
    public GuildUid friend_guild_uid;
    public string friend_guild_name;
    public int friend_guild_mark;
    public DateTime friend_last_online_time;
    public bool is_online;
}
