/*
 * Draws a sprite element into plain bytes. Draw sizes a canvas from the element, lets the figures
 * that the reader gives paint over it in order, and hands the result through job.Keep. The canvas
 * holds colours multiplied by their opacity, and ToBytes divides that out again.
 */
using System.Numerics;
using System.Xml.Linq;

namespace ContentCompiler.Sprites;

/// <summary>A sprite's pixels, four bytes each from the top left.</summary>
internal sealed record DrawnSprite(string Name, int Line, int Width, int Height, Vector4 Border, byte[] Pixels)
{
    public static DrawnSprite Draw(ShapeReader reader, XElement element, float density, ContentJob job)
    {
        var size = reader.Numbers(element, "size", 2);
        // Border stays in the element's own units, while width and height are multiplied by
        // density. Without the attribute it is four zeros.
        var border = element.Attribute("border") is null ? new float[4] : reader.Numbers(element, "border", 4);
        var (width, height) = ((int)MathF.Round(size[0] * density), (int)MathF.Round(size[1] * density));
        // Density is part of the key because the same element gives other pixels at another
        // density.
        var pixels = job.Keep($"{density} {reader.Describe(element)}", work =>
        {
            var canvas = new Vector4[width * height];
            foreach (var drawn in reader.Read(element, work)) drawn.DrawOnto(canvas, width, height, density, Vector2.Zero);
            return ToBytes(canvas, width, height);
        });
        return new DrawnSprite(
            reader.Text(element, "name"), SourceFile.LineOf(element), width, height, new Vector4(border[0], border[1], border[2], border[3]), pixels);
    }

    /// <summary>Clear pixels take a neighbour's colour: stretched drawing mixes it into the edges.</summary>
    private static byte[] ToBytes(Vector4[] canvas, int width, int height)
    {
        var bytes = new byte[canvas.Length * 4];
        for (var i = 0; i < canvas.Length; i++)
        {
            var pixel = canvas[i];
            // Undoes the multiplication by opacity: (0.25, 0, 0, 0.5) becomes red 0.5, stored as
            // 128.
            var color = pixel.W > 0 ? pixel / pixel.W : FindNeighbour(canvas, width, height, i);
            bytes[i * 4] = ToByte(color.X);
            bytes[i * 4 + 1] = ToByte(color.Y);
            bytes[i * 4 + 2] = ToByte(color.Z);
            // Opacity comes from the pixel itself, not from color, whose W is 1 when it was
            // borrowed from a neighbour; clear pixels must stay clear.
            bytes[i * 4 + 3] = ToByte(pixel.W);
        }
        return bytes;
    }

    private static Vector4 FindNeighbour(Vector4[] canvas, int width, int height, int index)
    {
        var (x, y) = (index % width, index / width);
        // Takes the first visible pixel of the surrounding nine, row by row from the upper left.
        // The pixel itself never matches, being clear, and with no visible neighbour the result is
        // clear black.
        for (var dy = -1; dy <= 1; dy++)
            for (var dx = -1; dx <= 1; dx++)
            {
                var (nx, ny) = (x + dx, y + dy);
                if (nx >= 0 && ny >= 0 && nx < width && ny < height && canvas[ny * width + nx] is { W: > 0 } near) return near / near.W;
            }
        return Vector4.Zero;
    }

    private static byte ToByte(float value) => (byte)MathF.Round(Math.Clamp(value, 0, 1) * 255);
}
