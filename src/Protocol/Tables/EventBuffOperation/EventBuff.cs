namespace TBL.EventBuffOperation;

/// <summary>A buff for everyone while an event runs.</summary>
[Sheet]
public sealed partial class EventBuff
{
    [Key] public readonly short ID;
    public readonly eStatType EventStatType;
    public readonly string EventBuffIconpath;
    [Length(6)] public readonly float[] EventBuffValue;
}
