/*
 * Keyed without encouragement_id, unlike t_guardian_run_encouragement_result, so one row with one
 * is_reward flag stands for a character's whole play.
 */
namespace DB.festival;

/// <summary>Whether the reward of a race was paid.</summary>
[Wire(0xBBE3922F)]
public partial class t_guardian_run_encouragement_reward : t_game
{
    [Key] public CharacterUid character_uid;
    [Key] public int date;
    [Key] public int play_index;
    public int lane_number;
    public int guardian_id;
    public float race_seconds;
    public bool is_reward;
    public int amount;
    public int reward_amount;
    public DateTime update_date;
}
