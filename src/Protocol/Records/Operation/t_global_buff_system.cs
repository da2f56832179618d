namespace DB.account;

/// <summary>A buff that the servers give to everyone for some time.</summary>
[Wire(0x5EACC50E)]
public partial class t_global_buff_system
{
    [Key] public ulong global_buff_id;
    public short global_buff_type_id;
    public int global_buff_value00;
    public int global_buff_value01;
    public int global_buff_value02;
    public int global_buff_value03;
    public bool is_global_buff_on;
    public byte apply_region;
    public string global_buff_name;
    public string description_text;
    public DateTime global_buff_start_time;
    public DateTime global_buff_end_time;
}
