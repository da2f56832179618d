namespace DB.game;

/// <summary>Whether a character made the first purchase that an event rewards.</summary>
[Wire(0x8C13BBD4)]
public partial class t_event_first_purchase : t_game
{
    [Key] public CharacterUid character_uid;
    [Key] public int first_charging_id;
    public bool is_purchase;
    public bool is_reward;
    public DateTime purchase_update_date;
    public DateTime reward_update_date;
}
