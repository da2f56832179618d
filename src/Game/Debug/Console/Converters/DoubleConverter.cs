/*
 * Reads doubles; digits after the point may be left out.
 */
namespace RTC.Converter;

public sealed class DoubleConverter() : ParsedConverter<double>(@"-?[0-9]+\.?[0-9]*");
