/*
 * Reads signed whole numbers; those beyond long throw OverflowException.
 */
namespace RTC.Converter;

public sealed class LongConverter() : ParsedConverter<long>(@"\-?\d+");
