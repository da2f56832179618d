namespace DB.game;

/// <summary>What a character has charged during an event.</summary>
[Wire(0xA5EC88AD)]
public partial class t_event_cumulative_charging : t_game
{
    [Key] public CharacterUid character_uid;
    [Key] public int seasonal_cumulative_charging_id;
    public eEventResetType reset_type;
    public double accumulate_value;

    /// <summary>Rewards taken so far.</summary>
    public short reward_list_no;

    public DateTime update_date;
}
