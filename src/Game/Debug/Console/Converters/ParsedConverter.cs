using System.Globalization;
using RTC.Interface;

namespace RTC.Converter;

/// <summary>A type that reads itself, always with a point before fractions.</summary>
public abstract class ParsedConverter<T>(string regex) : ITypeConverter where T : IParsable<T>
{
    public Type Type => typeof(T);

    public string Regex => regex;

    public virtual object ConvertFrom(string regexMatch) => T.Parse(regexMatch, CultureInfo.InvariantCulture);
}
