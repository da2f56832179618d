namespace DB.festival;

/// <summary>A player's totals over all guardian races, in narrower columns.</summary>
[Wire(0xF150F506)]
public partial class t_guardian_run_stat : t_game
{
    [Key] public CharacterUid character_uid;
    public int high_reward_amount;
    public int encouragement_count;
    public int reward_hit_count;
    public DateTime update_date;
}
