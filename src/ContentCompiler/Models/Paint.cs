using System.Numerics;

namespace ContentCompiler.Models;

/// <summary>
/// A colour of a shape. Skin and hair of players are painted in greys, which the character shader tints as the player chose.
/// </summary>
internal readonly record struct Paint(Vector3 Color, float Skin = 0, float Hair = 0, float Shine = 0)
{
    public static Paint Lerp(Paint a, Paint b, float t) =>
        new(Vector3.Lerp(a.Color, b.Color, t), float.Lerp(a.Skin, b.Skin, t), float.Lerp(a.Hair, b.Hair, t), float.Lerp(a.Shine, b.Shine, t));
}
