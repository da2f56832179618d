/*
 * Keyed by character, date, play_index and encouragement_id, so several encouragements in one race
 * keep separate results.
 */
namespace DB.festival;

/// <summary>How a player's runner did, and what it won.</summary>
[Wire(0x3398592C)]
public partial class t_guardian_run_encouragement_result : t_game
{
    [Key] public CharacterUid character_uid;
    [Key] public int date;
    [Key] public int play_index;
    [Key] public int encouragement_id;
    public int lane_number;
    public int guardian_id;
    public int rank;
    public float race_seconds;
    public int amount;
    /// <summary>
    /// A long here but an int in t_guardian_run_encouragement_reward, so copying it there needs a
    /// narrowing cast.
    /// </summary>
    public long reward_amount;
    public DateTime update_date;
}
