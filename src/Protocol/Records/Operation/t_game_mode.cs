namespace DB.account;

/// <summary>When a game mode is open. Each pair of hours is a window of every day.</summary>
[Wire(0x64AE7993)]
public partial class t_game_mode
{
    [Key] public int game_mode_id;
    public bool is_active;
    public DateTime start_date;
    public DateTime end_date;
    [Length(5)] public short[] start_hours;
    [Length(5)] public short[] end_hours;
}
