namespace RTC.Converter;

/// <summary>Anything between double quotes but those themselves.</summary>
public sealed class StringConverter() : ParsedConverter<string>("\"[^\"]*\"")
{
    public override object ConvertFrom(string regexMatch) => regexMatch[1..^1];
}
