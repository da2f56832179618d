namespace DB.festival;

/// <summary>A player's totals over all guardian races.</summary>
[Wire(0xEFB99B7E)]
public partial class t_guardian_run_pc_stat : t_game
{
    [Key] public CharacterUid character_uid;
    public long high_reward_amount;
    [Increase] public long encouragement_count;
    [Increase] public long reward_hit_count;
    public DateTime update_date;
}
