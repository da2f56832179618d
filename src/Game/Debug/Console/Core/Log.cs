namespace RTC.Base;

/// <summary>A line of the console. Lines that read alike are equal, wherever they come from.</summary>
public sealed class Log(string type, string title, string message, bool includeStackTrace = false) : IEquatable<Log>
{
    public string Type { get; } = type;

    public string Title { get; } = title;

    public string Message { get; } = message;

    public string StackTrace { get; } = includeStackTrace ? Environment.StackTrace : "";

    public bool Equals(Log? other) => other is not null && (Type, Title, Message) == (other.Type, other.Title, other.Message);

    public override bool Equals(object? obj) => Equals(obj as Log);

    public override int GetHashCode() => (Type, Title, Message).GetHashCode();
}
