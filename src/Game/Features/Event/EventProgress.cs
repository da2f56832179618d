namespace Game;

/// <summary>How far the character is in events: what has come together, and how many rewards were taken.</summary>
internal sealed class EventProgress
{
    /// <summary>By the row of the event's own table.</summary>
    public Dictionary<int, Entry> PlayTime { get; } = [];

    /// <inheritdoc cref="PlayTime"/>
    public Dictionary<int, Entry> Charging { get; } = [];

    /// <summary>When the records came, from which on this device counts the time; the week and the month may have begun later.</summary>
    public DateTime CountedSince { get; set; }

    public DateTime WeekCountedSince { get; set; }

    public DateTime MonthCountedSince { get; set; }

    public int DaySeconds { get; set; }

    public int WeekSeconds { get; set; }

    public int MonthSeconds { get; set; }

    public int TotalSeconds { get; set; }

    /// <summary>Whole seconds since the program began.</summary>
    public int LastSecond { get; set; }

    public bool HasReward { get; set; }

    /// <param name="Value">Seconds or pearls.</param>
    /// <param name="Taken">Rewards.</param>
    public readonly record struct Entry(double Value, int Taken);
}
