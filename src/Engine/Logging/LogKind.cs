/*
 * Tells log messages apart; Error and Exception reach the console even with Log.Output off.
 */
namespace Engine;

public enum LogKind
{
    Error = 0,
    Assert = 1,
    Warning = 2,
    Info = 3,
    Exception = 4,
}
