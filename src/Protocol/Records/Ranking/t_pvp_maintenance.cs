namespace DB.game.ranking;

/// <summary>The day and the season that a mode of player battles is at.</summary>
[Wire(0x8A632CF4)]
public partial class t_pvp_maintenance : Record
{
    [Key] public ePVPType pvp_type;
    public DateTime current_day;
    public DateTime season_start_day;
    public DateTime season_end_day;
}
