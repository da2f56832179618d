namespace Engine;

/// <summary>
/// The developer's log: console, message event, and the file "log.txt" of the data folder, which hears everything whatever is
/// switched off. Never log tokens, passwords, or what players write to each other.
/// </summary>
public static class Log
{
    private static readonly Lock s_lock = new();
    private static LogFile? s_file;

    /// <summary>Off, the console shows errors only.</summary>
    public static bool Output { get; set; } = true;

    /// <summary>Hears every message on the main thread: its kind, text and origin.</summary>
    public static event Action<LogKind, string, string>? Message;

    public static void Info(string text) => Write(LogKind.Info, text, "");

    public static void Warning(string text) => Write(LogKind.Warning, text, "");

    public static void Error(string text) => Write(LogKind.Error, text, "");

    public static void Exception(Exception error, object? origin = null) =>
        Write(LogKind.Exception, $"{error.GetType().Name}: {error.Message}", $"{origin}\n{error.StackTrace}");

    internal static void Open(string dataFolder)
    {
        Output = true;
        Message = null;
        s_file = dataFolder.Length == 0 ? null : LogFile.Open(dataFolder);
    }

    internal static void Close()
    {
        lock (s_lock) s_file?.Dispose();
        s_file = null;
    }

    /// <summary>The console may be a file on a full disk; nobody is left to tell then.</summary>
    internal static void WriteToConsole(string line)
    {
        try
        {
            Console.Error.WriteLine(line);
        }
        catch (IOException)
        {
            // Lost.
        }
    }

    private static void Write(LogKind kind, string text, string origin)
    {
        var line = origin.Length == 0 ? $"[{kind}] {text}" : $"[{kind}] {text} {origin}";
        lock (s_lock)
        {
            if (Output || kind is LogKind.Error or LogKind.Exception) WriteToConsole(line);
            s_file?.Write(line);
        }
        if (Message is null) return;
        if (Host.Running?.MainThread is { IsCurrent: false } mainThread) mainThread.Post(_ => Tell(), null);
        else Tell();

        void Tell() => Message?.Invoke(kind, text, origin);
    }
}
