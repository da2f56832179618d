/*
 * Reads floats; a point must have digits after it here.
 */
namespace RTC.Converter;

public sealed class FloatConverter() : ParsedConverter<float>(@"-?[0-9]+(\.[0-9]+)?");
