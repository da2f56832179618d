namespace ZozivuVIR;

/// <summary>What one accepted peer may take of everybody's time. The first values suit peers that are trusted.</summary>
public sealed record PeerLimits
{
    /// <summary>Messages that are read each second; a long one counts once more for every 1,024 bytes. 0 for all that come.</summary>
    public int MessagesPerSecond { get; init; }

    /// <summary>Messages that may come at once after a quiet while.</summary>
    public int MessagesAtOnce { get; init; }

    /// <summary>Log lines that are written about it each minute.</summary>
    public int LogLinesPerMinute { get; init; } = int.MaxValue;
}
