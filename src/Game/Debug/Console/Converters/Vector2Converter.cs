/*
 * Builds a Vector2 from the two numbers that VectorConverter parses and counts.
 */
using System.Numerics;

namespace RTC.Converter;

public sealed class Vector2Converter() : VectorConverter(2)
{
    public override Type Type => typeof(Vector2);

    public override object ConvertFrom(string regexMatch) => new Vector2(Numbers(regexMatch));
}
