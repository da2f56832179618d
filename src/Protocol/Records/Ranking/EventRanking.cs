/*
 * Brings together the current day, the ranked places and the characters' gathered values of
 * events.
 */
namespace DB.game.ranking;

/// <summary>The rankings of events.</summary>
[Wire(0xECE9A1F1)]
public partial class EventRanking : RecordSet<EventRanking>
{
    public List<t_event_ranking_maintenance> event_maintenance;
    public List<t_event_ranking> event_ranking_list;
    public List<t_event_record> event_record_list;
}
