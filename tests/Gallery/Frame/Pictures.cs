/*
 * Makes textures by asking a function for the colour of each pixel; the public methods differ in
 * that function and in the size, and all end in the private Draw.
 */
using System.Numerics;
using Engine;
using Maths;

namespace Gallery;

/// <summary>Textures made in code.</summary>
internal static class Pictures
{
    public static Texture Checks(int fields, Color light, Color dark) =>
        Draw(64, (x, y) => (x * fields / 64 + y * fields / 64) % 2 == 0 ? light : dark);

    /// <summary>Soft blotches that fit together at the edges.</summary>
    public static Texture Noise(int size) => Draw(size, (x, y) =>
    {
        // The width spans one full turn, and x and y are multiplied by whole numbers below, so
        // opposite edges meet.
        var at = new Vector2(x, y) * MathF.Tau / size;
        var value = MathF.Sin(at.X * 3 + MathF.Sin(at.Y * 2) * 2) * MathF.Cos(at.Y * 3 + MathF.Sin(at.X * 4)) * 0.5f + 0.5f;
        return new Color(value, value, value);
    });

    /// <summary>A table of 16 squares that turns colours into others.</summary>
    public static Texture Grading(Func<Color, Color> grade)
    {
        const int side = 16;
        // Red runs within a square, green down it, blue from square to square: pixel (35, 4) has
        // red 3/15, green 4/15, blue 2/15.
        return Draw(side * side, side, (x, y) => grade(new Color(x % side / 15f, y / 15f, x / side / 15f)));
    }

    public static Texture Draw(int size, Func<int, int, Color> colorAt) => Draw(size, size, colorAt);

    private static Texture Draw(int width, int height, Func<int, int, Color> colorAt)
    {
        var pixels = new byte[width * height * 4];
        for (var i = 0; i < width * height; i++) BitConverter.TryWriteBytes(pixels.AsSpan(i * 4), colorAt(i % width, i / width).ToBytes());
        return new Texture(width, height, pixels) { Repeats = width == height };
    }
}
