namespace DB.account;

/// <summary>A discount that the servers give for some time.</summary>
[Wire(0x6CE49DFA)]
public partial class t_event_cost_discount
{
    [Key] public ulong event_id;
    public short type_id;
    public bool is_on;
    public byte apply_region;
    public byte discount_ratio_index;
    public int discount_ratio;
    public DateTime start_time;
    public DateTime end_time;

    public bool IsRunning(DateTime now) => is_on && start_time <= now && now <= end_time;
}
