/*
 * Flattens into one row per character what separate records hold, such as name, level, battle
 * power and guild, so that showing someone needs no joining.
 */
namespace DB.game.caching;

/// <summary>What others see of a character, in one row.</summary>
[Wire(0x936150BA)]
public partial class t_character_caching : Record
{
    [Key] public CharacterUid character_uid;
    public eCharacterClassType class_type;
    public short level;
    public string character_name;
    public GuildUid guild_uid;
    public string guild_name;
    public int guild_mark;
    public int battle_power;
    public int item_level;
    public DateTime login_date;
    public DateTime logout_date;
}
