/*
 * Tells a logger's listeners which line was added or removed.
 */
namespace RTC.Base;

public sealed class LoggerEvent(Log log) : EventArgs
{
    public Log Log { get; } = log;
}
