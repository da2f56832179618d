namespace DB.game.ranking;

/// <summary>What a character gathered for a ranking in a day.</summary>
[Wire(0x61D055F6)]
public partial class t_daily_total_record : t_base_total_record
{
    [Key] public int date;
    [Increase] public int value;
    [Stamp] public DateTime update_date;
}
