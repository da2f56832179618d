namespace DB.game.friend;

/// <summary>A friend request that a character received and did not answer yet.</summary>
[Wire(0x547A5297)]
public partial class t_friend_accept : Record
{
    [Key] public CharacterUid character_uid;
    [Key] public CharacterUid accept_character_uid;
    public eCharacterClassType accept_class_type;
    public short accept_character_level;
    public int accept_battle_power;
    public string accept_character_name;
    public GuildUid accept_character_guild_uid;
    public string accept_character_guild_name;
    public DateTime accept_date;
}
