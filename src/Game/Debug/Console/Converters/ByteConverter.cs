/*
 * 256 to 299 fit the pattern, but parsing them throws OverflowException.
 */
namespace RTC.Converter;

public sealed class ByteConverter() : ParsedConverter<byte>(@"[0-2]\d{0,2}");
