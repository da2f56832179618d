namespace TBL.QTEEvent;

/// <summary>A quick-time event of a boss.</summary>
[Sheet(IsNamed = true)]
public sealed partial class QTEEvent
{
    [Key] public readonly int Index;
    /// <summary>Time of the event.</summary>
    public readonly float EventTime;
    public readonly int BuffGroupID;
    /// <summary>Application id within that buff group.</summary>
    public readonly int BuffGroupApplyID;
    public readonly int MessageID;
    [Length(8)] public readonly int[] DropID;
}
