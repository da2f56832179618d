using System.Collections.Concurrent;
using ZozivuVIR;

namespace Rpc.Tests;

/// <summary>Gathers the errors that are logged while it lives.</summary>
internal sealed class LoggedErrors : IDisposable
{
    private readonly Action<LogLevel, string, string> _usual = Logger.Output;

    public LoggedErrors() => Logger.Output = (level, name, text) =>
    {
        if (level == LogLevel.Error) Texts.Add(text);
        else _usual(level, name, text);
    };

    public ConcurrentBag<string> Texts { get; } = [];

    public void Dispose() => Logger.Output = _usual;
}
