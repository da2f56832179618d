namespace TBL.WorldMap;

/// <summary>The weekly windows of a zone that needs a ticket; the arrays belong together.</summary>
[Sheet]
public sealed partial class ZoneScheduler
{
    /// <summary>The zone whose entrance is scheduled.</summary>
    [Key] public readonly int ZoneID;
    /// <summary>Item id of the entrance ticket.</summary>
    public readonly int TicketItemID;
    /// <summary>Day of window i.</summary>
    [Length(10)] public readonly eDayOfWeek[] OpenDayOfWeek;
    /// <summary>Time after that day's midnight at which window i opens.</summary>
    [Length(10)] public readonly TimeSpan[] OpenTime;
    /// <summary>How long window i stays open.</summary>
    [Length(10)] public readonly TimeSpan[] MaintainTime;
}
