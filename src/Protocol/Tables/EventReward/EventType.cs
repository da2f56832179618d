namespace TBL.EventReward;

/// <summary>A kind of event page.</summary>
[Sheet]
public sealed partial class EventType
{
    [Key] public readonly int EventTypeID; // the event type id that the server's event records carry
    public readonly eEventRewardType EventRewardEnum; // the event page kind that the row describes
    public readonly int Title; // text id of that kind's tab title
}
