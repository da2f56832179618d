namespace ZozivuVIR;

/// <summary>
/// A named source of log lines. The program decides where they go by <see cref="Output"/>. Lines name peers, operations and
/// sizes, never what a message holds.
/// </summary>
/// <param name="linesPerMinute">What comes beyond that is lost, so that nobody fills the log by his faults.</param>
public sealed class Logger(string name, int linesPerMinute = int.MaxValue)
{
    private const int Minute = 60_000;

    private long _minuteEnd;
    private int _lines;

    /// <summary>Takes every line of the process, from any thread: its level, the name of its source, its text.</summary>
    public static Action<LogLevel, string, string> Output { get; set; } = WriteToConsole;

    public string Name => name;

    public void Info(string text) => Write(LogLevel.Info, text);

    public void Warning(string text) => Write(LogLevel.Warning, text);

    public void Error(string text) => Write(LogLevel.Error, text);

    public void Error(string text, Exception exception)
    {
        if (HasRoom()) Output(LogLevel.Error, name, $"{text}: {exception}");
    }

    private void Write(LogLevel level, string text)
    {
        if (HasRoom()) Output(level, name, text);
    }

    private bool HasRoom()
    {
        if (linesPerMinute == int.MaxValue) return true;
        if (Environment.TickCount64 >= _minuteEnd) (_minuteEnd, _lines) = (Environment.TickCount64 + Minute, 0);
        var line = Interlocked.Increment(ref _lines);
        if (line == linesPerMinute + 1) Output(LogLevel.Warning, name, "There is more of this, which is left out for a minute.");
        return line <= linesPerMinute;
    }

    private static void WriteToConsole(LogLevel level, string name, string text)
    {
        try
        {
            Console.Error.WriteLine($"{level} {name}: {text}");
        }
        catch (IOException)
        {
            // Nobody listens, or the disk that it goes to is full.
        }
    }
}
