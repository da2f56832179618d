/*
 * Keeps the daily and season ranks of a character beside their earlier values, so that a change of
 * place can be read from one row.
 */
namespace DB.game.ranking;

/// <summary>The standing of a character in crimson battles.</summary>
[Wire(0x1EC64DD6)]
public partial class t_pvp_crimson_battle : Record
{
    [Key] public CharacterUid character_uid;
    /// <summary>
    /// The default is the value that t_total_ranking uses for no rank. It sorts an unset row after
    /// rank 1, 2 and so on, where 0 would sort it first.
    /// </summary>
    public int rank = int.MaxValue;
    public int oneday_ago_rank = int.MaxValue;
    public int twoday_ago_rank = int.MaxValue;
    public int threeday_ago_rank = int.MaxValue;
    public int season_rank = int.MaxValue;
    public int before_season_rank = int.MaxValue;
    public int oneday_ago_season_rank = int.MaxValue;
    public int twoday_ago_season_rank = int.MaxValue;
    public int oneday_ago_season_point;
    public int twoday_ago_season_point;
    public int season_point;
    public int play_count;
    public short vip_level;
    public short item_level;
    public eCharacterClassType class_type;
    public short character_level;
    public string name;
    public GuildUid guild_uid;
    public string guild_name;
    public int guild_mark;
    public int battle_power;
    public int person_win_count;
    public int person_lose_count;
    public DateTime update_date;
}
