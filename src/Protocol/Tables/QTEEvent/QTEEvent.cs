namespace TBL.QTEEvent;

/// <summary>A quick-time event of a boss.</summary>
[Sheet]
public sealed partial class QTEEvent
{
    [Key] public readonly int Index;
    public readonly float EventTime; // time of the event
    public readonly int BuffGroupID;
    public readonly int BuffGroupApplyID; // application id within that buff group
    public readonly int MessageID;
    [Length(8)] public readonly int[] DropID;
}
