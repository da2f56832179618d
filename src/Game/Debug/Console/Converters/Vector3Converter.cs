/*
 * Builds a Vector3 from the three numbers that VectorConverter parses and counts.
 */
using System.Numerics;

namespace RTC.Converter;

public sealed class Vector3Converter() : VectorConverter(3)
{
    public override Type Type => typeof(Vector3);

    public override object ConvertFrom(string regexMatch) => new Vector3(Numbers(regexMatch));
}
