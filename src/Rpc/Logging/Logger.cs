namespace ZozivuVIR;

/// <summary>
/// A named source of log lines. The program decides where they go by <see cref="Output"/>. Lines name peers, operations and
/// sizes, never what a message holds.
/// </summary>
public sealed class Logger(string name)
{
    /// <summary>Takes every line of the process, from any thread: its level, the name of its source, its text.</summary>
    public static Action<LogLevel, string, string> Output { get; set; } = WriteToConsole;

    public void Info(string text) => Output(LogLevel.Info, name, text);

    public void Warning(string text) => Output(LogLevel.Warning, name, text);

    public void Error(string text) => Output(LogLevel.Error, name, text);

    public void Error(string text, Exception exception) => Output(LogLevel.Error, name, $"{text}: {exception}");

    private static void WriteToConsole(LogLevel level, string name, string text) => Console.Error.WriteLine($"{level} {name}: {text}");
}
