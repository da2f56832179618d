namespace DB.festival;

/// <summary>What a player spent on a runner of a guardian race.</summary>
[Wire(0xF0B229BF)]
public partial class t_guardian_run_encouragement : t_game
{
    [Key] public int date;
    [Key] public int play_index;
    [Key] public int encouragement_id;
    public CharacterUid character_uid;
    public int lane_number;
    public int guardian_id;
    public int amount;
    public DateTime update_date;
}
