using System.Text.RegularExpressions;
using RTC.Interface;

namespace RTC.Converter;

/// <summary>Several values of a kind in square brackets, with nothing but space between them.</summary>
public abstract class SequenceConverter(ITypeConverter element) : ITypeConverter
{
    public abstract Type Type { get; }

    public string Regex => $@"\s*\[(\s*{element.Regex}\s*)*\]\s*";

    protected Type ElementType => element.Type;

    public abstract object ConvertFrom(string regexMatch);

    protected object?[] Elements(string text) =>
        [.. System.Text.RegularExpressions.Regex.Matches(text, element.Regex, RegexOptions.NonBacktracking).Select(match => element.ConvertFrom(match.Value))];
}
