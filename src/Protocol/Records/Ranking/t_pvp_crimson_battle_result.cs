/*
 * Keys a battle by character and pos, so a character can have many. The row itself holds the
 * enemy's name, class and guild.
 */
namespace DB.game.ranking;

/// <summary>A crimson battle that a character fought.</summary>
[Wire(0x395244A2)]
public partial class t_pvp_crimson_battle_result : Record
{
    [Key] public CharacterUid character_uid;
    [Key] public long pos;
    public ePvpCrimsonBattleChallengeType challenge_type;
    public bool win;
    public CharacterUid enemy_character_uid;
    public short enemy_character_level;
    public short enemy_item_level;
    public string enemy_nick_name;
    public eCharacterClassType enemy_class_type;
    public GuildUid enemy_guild_uid;
    public string enemy_guild_name;
    public int enemy_guild_mark;
    /// <summary>
    /// A smaller number is the better place: a climb from 10 to 7 has 10 here and 7 in after_rank.
    /// </summary>
    public int before_rank;
    public int after_rank;
    public DateTime battle_date;
}
