namespace DB.game.ranking;

/// <summary>The day that the ranking of an event is at.</summary>
[Wire(0xACF8FA84)]
public partial class t_event_ranking_maintenance : Record
{
    [Key] public EventId event_id;
    public DateTime current_day;
}
