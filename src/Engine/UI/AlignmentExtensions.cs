using System.Numerics;

namespace Engine.UI;

internal static class AlignmentExtensions
{
    /// <summary>The place as fractions from the left and from the top.</summary>
    public static Vector2 Fraction(this Alignment alignment) => new((int)alignment % 3 * 0.5f, (int)alignment / 3 * 0.5f);
}
