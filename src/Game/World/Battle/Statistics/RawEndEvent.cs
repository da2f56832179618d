namespace BattleStatistics;

public sealed class RawEndEvent : RawEvent
{
    public uint BeginEventId;

    /// <summary>Seconds since the monitor was made.</summary>
    public double Time;
}
