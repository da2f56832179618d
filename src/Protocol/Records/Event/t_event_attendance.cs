namespace DB.game;

/// <summary>A character's attendance in an event.</summary>
[Wire(0x51E4623A)]
public partial class t_event_attendance : t_game
{
    [Key] public CharacterUid character_uid;
    [Key] public int seasonal_attendance_id;
    public DateTime date;

    /// <summary>Rewards taken so far.</summary>
    public int continue_index;
}
