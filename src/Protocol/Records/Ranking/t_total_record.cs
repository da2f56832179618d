namespace DB.game.ranking;

/// <summary>What a character has gathered for a ranking.</summary>
[Wire(0x5CE57E11)]
public partial class t_total_record : t_base_total_record
{
    [Increase] public int value;
    [Stamp] public DateTime update_date;
}
