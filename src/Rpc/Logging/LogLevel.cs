/*
 * Grades log lines; Logger passes the level to Output and drops none by it.
 */
namespace ZozivuVIR;

public enum LogLevel
{
    Info,
    Warning,
    Error,
}
