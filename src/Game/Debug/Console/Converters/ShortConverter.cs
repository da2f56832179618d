/*
 * 40000 fits the pattern, but parsing it throws OverflowException.
 */
namespace RTC.Converter;

public sealed class ShortConverter() : ParsedConverter<short>(@"\-?\d+");
