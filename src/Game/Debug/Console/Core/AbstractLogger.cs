/*
 * Leaves the storing of lines to derived loggers, which must themselves raise the events that tell
 * listeners of a change.
 */
namespace RTC.Base;

/// <summary>Where the console's lines go.</summary>
public abstract class AbstractLogger
{
    public event EventHandler<LoggerEvent>? LogAdded;
    public event EventHandler<LoggerEvent>? LogRemoved;
    public event EventHandler? LogsCleared;

    public abstract void Add(Log log);

    public abstract void Remove(Log log);

    public abstract void Clear();

    /// <summary>
    /// C# lets only the declaring class raise an event, so derived loggers call these methods.
    /// </summary>
    protected void OnLogAdded(LoggerEvent added) => LogAdded?.Invoke(this, added);

    protected void OnLogsCleared() => LogsCleared?.Invoke(this, EventArgs.Empty);

    protected void OnLogRemoved(LoggerEvent removed) => LogRemoved?.Invoke(this, removed);
}
