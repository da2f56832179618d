namespace DB.game.friend;

/// <summary>A friend request that a character sent and nobody answered yet.</summary>
[Wire(0x610AA56A)]
public partial class t_friend_invite : Record
{
    [Key] public CharacterUid character_uid;
    [Key] public CharacterUid invite_character_uid;
    public eCharacterClassType invite_class_type;
    public short invite_character_level;
    public int invite_battle_power;
    public string invite_character_name;
    public GuildUid invite_character_guild_uid;
    public string invite_character_guild_name;
    public DateTime invite_date;
}
