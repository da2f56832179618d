namespace DB.game.ranking;

/// <summary>A place in a daily ranking of characters.</summary>
[Wire(0xEA90434F)]
public partial class t_total_ranking : Record
{
    /// <summary>The day as yyyymmdd.</summary>
    [Key] public int date;

    /// <summary>From 1; <see cref="int.MaxValue"/> for no rank.</summary>
    [Key] public int rank;

    public CharacterUid character_uid;
    public int before_rank;
    public int value;
    public eCharacterClassType class_type;
    public short character_level;
    public string character_name;
    public GuildUid guild_uid;
    public string guild_name;
    public int guild_mark;
    public DateTime update_date;
}
