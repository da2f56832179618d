namespace RTC.Base;

/// <summary>The kinds of the console's own lines; others may have kinds of their own.</summary>
public static class LogTypes
{
    public const string Log = "Log";
    public const string Warning = "Warning";
    public const string Error = "Error";
    public const string Exception = "Exception";
}
