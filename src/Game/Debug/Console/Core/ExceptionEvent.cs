/*
 * Hands listeners of RTConsole.Exception what a command threw.
 */
namespace RTC.Base;

public sealed class ExceptionEvent(Exception exception) : EventArgs
{
    public Exception Exception { get; } = exception;
}
