/*
 * Reads signed whole numbers; those beyond int throw OverflowException.
 */
namespace RTC.Converter;

public sealed class IntConverter() : ParsedConverter<int>(@"\-?\d+");
