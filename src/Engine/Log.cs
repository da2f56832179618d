namespace Engine;

/// <summary>
/// The developer's log. Switching <see cref="Output"/> off silences the console, never the message event nor the log file.
/// </summary>
public static class Log
{
    private static readonly Lock s_lock = new();

    public static bool Output { get; set; } = true;

    /// <summary>Hears every message on the main thread: its kind, text and origin.</summary>
    public static event Action<LogKind, string, string>? Message;

    public static void Info(string text) => Write(LogKind.Info, text, "");

    public static void Warning(string text) => Write(LogKind.Warning, text, "");

    public static void Error(string text) => Write(LogKind.Error, text, "");

    public static void Exception(Exception error, object? origin = null) =>
        Write(LogKind.Exception, $"{error.GetType().Name}: {error.Message}", $"{origin}\n{error.StackTrace}");

    private static void Write(LogKind kind, string text, string origin)
    {
        if (Output || kind is LogKind.Error or LogKind.Exception)
            lock (s_lock) Console.Error.WriteLine(origin.Length == 0 ? $"[{kind}] {text}" : $"[{kind}] {text} {origin}");
        if (Message is null) return;
        var context = Host.Running?.MainThread;
        if (context is null || context.IsCurrent) Message(kind, text, origin);
        else context.Post(_ => Message?.Invoke(kind, text, origin), null);
    }
}
