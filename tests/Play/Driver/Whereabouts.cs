using System.Globalization;
using System.Numerics;

namespace Play.Driver;

/// <summary>Where a character stands on the ground, and in degrees where the camera looks.</summary>
internal readonly record struct Whereabouts(Vector2 Place, float Heading)
{
    /// <summary>None when the character is not there.</summary>
    public static Whereabouts? Read(string answer) =>
        answer != "none" && Array.ConvertAll(answer.Split(' '), number => float.Parse(number, CultureInfo.InvariantCulture)) is [var x, var z, var heading]
            ? new Whereabouts(new Vector2(x, z), heading)
            : null;
}
