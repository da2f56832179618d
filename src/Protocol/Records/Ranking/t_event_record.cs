namespace DB.game.ranking;

/// <summary>What a character has gathered in an event.</summary>
[Wire(0x2957DB25)]
public partial class t_event_record : Record
{
    [Key] public CharacterUid character_uid;
    [Key] public EventId event_id;
    [Increase] public double value;
    [Stamp] public DateTime update_date;
}
