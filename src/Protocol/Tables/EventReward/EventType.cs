namespace TBL.EventReward;

/// <summary>A kind of event page.</summary>
[Sheet]
public sealed partial class EventType
{
    /// <summary>The event type id that the server's event records carry.</summary>
    [Key] public readonly int EventTypeID;
    /// <summary>The event page kind that the row describes.</summary>
    public readonly eEventRewardType EventRewardEnum;
    /// <summary>Text id of that kind's tab title.</summary>
    public readonly int Title;
}
