using System.Numerics;
using Engine;
using StbImageSharp;

namespace ContentCompiler.Maps;

/// <summary>The map of an area at half its size, for maps of many places: packed, so that a page that shows several opens without a halt.</summary>
internal static class AreaView
{
    public const string Name = "View";

    public static string PathOf(string picture) => picture + "_" + Name;

    public static byte[] Make(byte[] picture)
    {
        var whole = ImageResult.FromMemory(picture, ColorComponents.RedGreenBlueAlpha);
        var (width, height) = (whole.Width / 2, whole.Height / 2);
        var pixels = new byte[width * height * 4];
        for (var i = 0; i < pixels.Length; i++)
        {
            var (x, y, channel) = (i / 4 % width, i / 4 / width, i % 4);
            var (above, below) = ((y * 2 * whole.Width + x * 2) * 4 + channel, ((y * 2 + 1) * whole.Width + x * 2) * 4 + channel);
            pixels[i] = (byte)((whole.Data[above] + whole.Data[above + 4] + whole.Data[below] + whole.Data[below + 4] + 2) / 4);
        }
        return AtlasFile.Write((new AtlasEntry(Name, width, height, Vector4.Zero, 1), pixels));
    }
}
