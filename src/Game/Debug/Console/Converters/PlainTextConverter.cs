/*
 * Wraps the matched text in PlainText unparsed; the pattern accepts an empty text too.
 */
using RTC.Base;
using RTC.Interface;

namespace RTC.Converter;

public sealed class PlainTextConverter : ITypeConverter
{
    public Type Type => typeof(PlainText);

    public string Regex => ".*";

    public object ConvertFrom(string regexMatch) => new PlainText(regexMatch);
}
