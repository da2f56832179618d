namespace DB.game;

/// <summary>Rewards for levels that a character has taken from a package.</summary>
[Wire(0x0C6C6BCF)]
public partial class t_event_level_up_package : t_game
{
    [Key] public CharacterUid character_uid;
    [Key] public int default_level_up_package_id;
    public short reward_step;
    public DateTime last_reward_update_date;
}
