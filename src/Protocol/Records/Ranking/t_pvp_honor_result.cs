/*
 * Joins one character's own outcome, with its result and ladder points, to a description of the
 * players in the battle. The key is the character and pos.
 */
using Shared;

namespace DB.game.ranking;

/// <summary>An honor battle that a character fought. The arrays describe the same players.</summary>
[Wire(0x2EBEF3AB)]
public partial class t_pvp_honor_result : Record
{
    [Key] public CharacterUid character_uid;
    [Key] public long pos;
    public eGameResult result;
    public int ladder_point;
    public int add_ladder_point;
    public DateTime battle_date;
    /// <summary>
    /// The index ties the player arrays together: index 3 in each is the same player, so sorting
    /// one alone would mix up names, teams and guilds.
    /// </summary>
    [Length(8)] public eTeamType[] player_team_type;
    [Length(8)] public CharacterUid[] player_character_uid;
    [Length(8)] public short[] player_character_level;
    [Length(8)] public short[] player_item_level;
    [Length(8)] public string[] player_nick_name;
    [Length(8)] public eCharacterClassType[] player_class_type;
    [Length(8)] public GuildUid[] player_guild_uid;
    [Length(8)] public string[] player_guild_name;
    [Length(8)] public int[] player_guild_mark;
    [Length(8)] public bool[] player_is_penalty;
    [Length(8)] public int[] player_battle_power;
}
