/*
 * Reads true and false in any letter case, and the digits 1 and 0.
 */
namespace RTC.Converter;

/// <summary>Also 1 and 0.</summary>
public sealed class BoolConverter() : ParsedConverter<bool>("(?i)(false|true)|(0|1)(?-i)")
{
    public override object ConvertFrom(string regexMatch) => regexMatch == "1" || (regexMatch != "0" && bool.Parse(regexMatch));
}
