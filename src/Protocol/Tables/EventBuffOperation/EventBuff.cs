namespace TBL.EventBuffOperation;

/// <summary>A buff for everyone while an event runs.</summary>
[Sheet]
public sealed partial class EventBuff
{
    [Key] public readonly short ID;
    public readonly eStatType EventStatType; // stat that the buff raises
    public readonly string EventBuffIconpath; // name of the buff's icon sprite, shown in the buff list while the buff lasts
    [Length(6)] public readonly float[] EventBuffValue;
}
