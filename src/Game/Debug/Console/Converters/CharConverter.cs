namespace RTC.Converter;

/// <summary>One character between single quotes.</summary>
public sealed class CharConverter() : ParsedConverter<char>(@"\'.\'")
{
    public override object ConvertFrom(string regexMatch) => base.ConvertFrom(regexMatch.Trim('\''));
}
