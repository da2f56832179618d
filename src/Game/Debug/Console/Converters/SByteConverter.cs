/*
 * 128 to 199 fit the pattern, but parsing them throws OverflowException.
 */
namespace RTC.Converter;

public sealed class SByteConverter() : ParsedConverter<sbyte>(@"\-?(0|1)\d{0,2}");
