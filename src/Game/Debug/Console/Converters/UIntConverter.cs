/*
 * Reads whole numbers without a sign; 4294967296 already overflows.
 */
namespace RTC.Converter;

public sealed class UIntConverter() : ParsedConverter<uint>(@"\d+");
