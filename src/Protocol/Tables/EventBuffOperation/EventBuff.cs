namespace TBL.EventBuffOperation;

/// <summary>A buff for everyone while an event runs.</summary>
[Sheet]
public sealed partial class EventBuff
{
    [Key] public readonly short ID;
    /// <summary>Stat that the buff raises.</summary>
    public readonly eStatType EventStatType;
    /// <summary>Name of the buff's icon sprite, shown in the buff list while the buff lasts.</summary>
    public readonly string EventBuffIconpath;
    [Length(6)] public readonly float[] EventBuffValue;
}
