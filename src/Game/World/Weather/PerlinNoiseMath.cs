/*
 * Folds the coordinates of a place into one integer and hashes it with the three numbers given at
 * construction; nothing is stored between calls, so equal numbers give equal noise.
 */
namespace DynamicWeatherSystem;

/// <summary>Noise that is the same for the same place, from −1 to 1.</summary>
public sealed class PerlinNoiseMath(int prime0, int prime1, int prime2)
{
    private const float Half = 1 / 1073741824f;

    public float Noise1D(int x) => Value(x);

    public float Noise1D(int x, int offset) => Value(x + offset);

    public float Noise2D(int x, int y) => Value(x + 57 * y);

    public float Noise2D(int x, int y, int offset) => Value(x + 57 * y + offset);

    public float Noise3D(int x, int y, int z) => Value(x + 57 * y + 149 * z);

    public float Noise3D(int x, int y, int z, int offset) => Value(x + 57 * y + 149 * z + offset);

    /// <summary>Sets out and arrives softly.</summary>
    public static float Interpolate(float a, float b, float t)
    {
        var share = (1 - MathF.Cos(MathF.PI * t)) * 0.5f;
        return share * b + (1 - share) * a;
    }

    /// <param name="x">Counts 65,536 steps between two values.</param>
    public float SoftNoise1D(int x)
    {
        // The shift rounds down and the mask keeps the rest, also below zero: 98304 lies halfway
        // between values 1 and 2, and −1 just before value 0.
        var whole = x >> 16;
        return Interpolate(Noise1D(whole), Noise1D(whole + 1), (x & 0xFFFF) / 65536f);
    }

    private float Value(int n)
    {
        // Overflow belongs to the mixing, so it must wrap and not throw.
        unchecked
        {
            var mixed = n ^ n << 13;
            var hash = prime2 + mixed * (prime1 + mixed * mixed * prime0);
            return (hash & 0x7fffffff) * Half - 1;
        }
    }
}
