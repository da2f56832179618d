using System.ComponentModel;

namespace Engine;

/// <summary>Gives a method that is called by name its parameter.</summary>
[EditorBrowsable(EditorBrowsableState.Never)]
public static class CallArgument
{
    /// <summary>The value itself, a text read as the wanted type, or the parameter's default.</summary>
    public static T? To<T>(object? argument, T? otherwise = default)
    {
        if (argument is T value) return value;
        if (argument is not string { Length: > 0 } text) return otherwise;
        var read = otherwise!;
        return ValueReader<T>.Instance.TryRead(new AuthoredValue(null, "", text, 0), ref read) ? read : otherwise;
    }
}
