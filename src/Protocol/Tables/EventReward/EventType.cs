namespace TBL.EventReward;

/// <summary>A kind of event page.</summary>
[Sheet]
public sealed partial class EventType
{
    [Key] public readonly int EventTypeID;
    public readonly eEventRewardType EventRewardEnum;
    public readonly int Title;
}
