namespace RTC.Interface;

/// <summary>Knows how arguments of a type are written.</summary>
public interface ITypeConverter
{
    Type Type { get; }

    /// <summary>What one argument looks like.</summary>
    string Regex { get; }

    /// <summary>The value of a text that looks like one.</summary>
    /// <exception cref="FormatException">It only looked like one.</exception>
    /// <exception cref="OverflowException">The type has no such value.</exception>
    object? ConvertFrom(string regexMatch);
}
