namespace TBL.WorldMap;

/// <summary>The weekly windows of a zone that needs a ticket; the arrays belong together.</summary>
[Sheet]
public sealed partial class ZoneScheduler
{
    [Key] public readonly int ZoneID;
    public readonly int TicketItemID;
    [Length(10)] public readonly eDayOfWeek[] OpenDayOfWeek;
    [Length(10)] public readonly TimeSpan[] OpenTime;
    [Length(10)] public readonly TimeSpan[] MaintainTime;
}
