namespace TBL.WorldMap;

/// <summary>The weekly windows of a zone that needs a ticket; the arrays belong together.</summary>
[Sheet]
public sealed partial class ZoneScheduler
{
    [Key] public readonly int ZoneID; // the zone whose entrance is scheduled
    public readonly int TicketItemID; // item id of the entrance ticket
    [Length(10)] public readonly eDayOfWeek[] OpenDayOfWeek; // day of window i
    [Length(10)] public readonly TimeSpan[] OpenTime; // time after that day's midnight at which window i opens
    [Length(10)] public readonly TimeSpan[] MaintainTime; // how long window i stays open
}
