namespace BattleStatistics;

public sealed class RawBeginEvent : RawEvent
{
    public uint EventId;
    public EventType Type;

    /// <summary>Seconds since the monitor was made.</summary>
    public double Time;
    public string? Name;
    public string? Value;
    public int TargetCharacterId;
}
