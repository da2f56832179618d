/*
 * Carries one character's identity, strength, guild and online state in plain fields; the guild is
 * given by uid, name and mark together.
 */
namespace MultiGame;

/// <summary>A character that is offered as a friend.</summary>
[Wire(0xDD2F312B)]
public partial class FriendInfo
{
    public CharacterUid character_uid;
    public eCharacterClassType class_type;
    public short character_level;
    public int battle_power;
    public string character_name;
    public GuildUid guild_uid;
    public string guild_name;
    public int guild_mark;
    public bool is_online;
    public DateTime last_online_date;
}
