namespace DB.game;

/// <summary>The daily, weekly, monthly and repeated missions of a character. Arrays of one period describe the same slots.</summary>
[Wire(0x1ABA78D4)]
public partial class t_mission_info : t_game
{
    [Key] public CharacterUid character_uid;
    [Length(4)] public int[] daily_mission_id;
    [Length(4)] public int[] daily_mission_progress_count;
    [Length(4)] public int[] daily_mission_list_id;
    [Length(4)] public bool[] is_reward_daily;
    [Length(4)] public int[] weekly_mission_id;
    [Length(4)] public int[] weekly_mission_progress_count;
    [Length(4)] public bool[] is_reward_weekly;
    public int monthly_mission_id;
    public int monthly_mission_progress_count;

    /// <summary>Steps of the monthly mission whose rewards were taken.</summary>
    public short reward_monthly_index;

    public DateTime last_update_date;
    [Length(4)] public int[] repeat_mission_id;
    [Length(4)] public int[] repeat_mission_progress_count;
    [Length(4)] public int[] repeat_mission_list_id;
    [Length(4)] public bool[] is_reward_repeat;
    [Length(4)] public DateTime[] repeat_last_reward_time;
}
