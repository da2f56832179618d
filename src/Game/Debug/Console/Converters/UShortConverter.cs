/*
 * Reads whole numbers without a sign; 65536 already overflows.
 */
namespace RTC.Converter;

public sealed class UShortConverter() : ParsedConverter<ushort>(@"\d+");
