namespace DB.game;

/// <summary>The time that a character has played in an event.</summary>
[Wire(0x4D1B405E)]
public partial class t_event_playtime : t_game
{
    [Key] public CharacterUid character_uid;
    [Key] public int seasonal_play_time_id;
    public eEventResetType reset_type;
    public int accumulate_second;

    /// <summary>Rewards taken so far.</summary>
    public int continue_index;

    public DateTime update_date;
}
