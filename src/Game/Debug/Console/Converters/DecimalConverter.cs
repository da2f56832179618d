/*
 * Reads decimals; the pattern also takes a trailing point, as in "5.".
 */
namespace RTC.Converter;

public sealed class DecimalConverter() : ParsedConverter<decimal>(@"-?[0-9]+\.?[0-9]*");
