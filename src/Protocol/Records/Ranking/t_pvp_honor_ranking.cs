/*
 * Keeps one standing for each character within a list. The PVP set uses this type for the current
 * honor list and for two earlier ones.
 */
namespace DB.game.ranking;

/// <summary>The standing of a character in honor battles.</summary>
[Wire(0x74D79B60)]
public partial class t_pvp_honor_ranking : Record
{
    [Key] public CharacterUid character_uid;
    public ulong weight_value;
    /// <summary>
    /// Starts at the largest int, as before_rank does, so that an unset rank compares as worse than
    /// a real one instead of better.
    /// </summary>
    public int rank = int.MaxValue;
    public int before_rank = int.MaxValue;
    public int ladder_point;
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
    public int kill_count;
    public int death_count;
    public int continued_win_count;
    public int out_penalty_point;
    public DateTime end_of_penalty_date;
    public int win_count;
    public int draw_count;
    public int lose_count;
    public DateTime update_date;
}
