/*
 * Reads whole numbers without a sign, up to ulong's maximum.
 */
namespace RTC.Converter;

public sealed class ULongConverter() : ParsedConverter<ulong>(@"\d+");
