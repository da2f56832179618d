/*
 * Keys a place by event and rank, not by character, so a character that moves from rank 5 to 4 is
 * found under another key.
 */
namespace DB.game.ranking;

/// <summary>A place in the ranking of an event.</summary>
[Wire(0xEEF8577C)]
public partial class t_event_ranking : Record
{
    [Key] public EventId event_id;
    [Key] public int rank;
    public CharacterUid character_uid;
    public int before_rank;
    public double value;
    public eCharacterClassType class_type;
    public short character_level;
    public string character_name;
    public GuildUid guild_uid;
    public string guild_name;
    public int guild_mark;
    public DateTime update_date;
}
