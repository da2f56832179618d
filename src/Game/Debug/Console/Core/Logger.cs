/*
 * Passes each call straight to the base class's notification method, so listeners must store what
 * they want to keep.
 */
using RTC.Base;
using Log = RTC.Base.Log;

namespace RTC.Core;

/// <summary>Passes lines on and keeps none.</summary>
public sealed class Logger : AbstractLogger
{
    public override void Add(Log log) => OnLogAdded(new LoggerEvent(log));

    public override void Remove(Log log) => OnLogRemoved(new LoggerEvent(log));

    public override void Clear() => OnLogsCleared();
}
