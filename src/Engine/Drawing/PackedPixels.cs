using System.Numerics;

namespace Engine;

/// <summary>
/// Packs drawn pictures to about a tenth, without loss, and unpacks them nearly as fast as memory is copied: so none has to lie unpacked for
/// the one moment in which the drawing device takes it over.
/// </summary>
/// <remarks>
/// A pixel follows the last one: it is the same, one of those lately seen, a little different, or new. The highest bits of a byte tell which.
/// </remarks>
internal static class PackedPixels
{
    private const int Near = 0x40, Close = 0x80, Same = 0xC0, Opaque = 0xFE, New = 0xFF;
    private const int LongestRun = Opaque - Same;
    private const int Recent = 64;

    /// <summary>No pixel takes more bytes. As many follow the last one, so that a broken picture ends before its memory does.</summary>
    private const int MostBytes = 5;

    public static byte[] Pack(ReadOnlySpan<uint> pixels)
    {
        var packed = new List<byte>(pixels.Length / 2 + MostBytes);
        Span<uint> recent = stackalloc uint[Recent];
        recent.Clear();
        var last = 0u;
        for (var i = 0; i < pixels.Length;)
        {
            var run = 0;
            while (run < LongestRun && i + run < pixels.Length && pixels[i + run] == last) run++;
            i += run;
            if (run > 0)
            {
                packed.Add((byte)(Same + run - 1));
                continue;
            }
            var pixel = pixels[i++];
            var place = PlaceOf(pixel);
            if (recent[place] == pixel) packed.Add((byte)place);
            else Add(packed, pixel, last);
            recent[place] = last = pixel;
        }
        packed.AddRange(new byte[MostBytes]);
        return [.. packed];
    }

    public static void Unpack(ReadOnlySpan<byte> packed, Span<uint> pixels)
    {
        Span<uint> recent = stackalloc uint[Recent];
        recent.Clear();
        var pixel = 0u;
        var (at, i) = (0, 0);
        while (i < pixels.Length && at < packed.Length - MostBytes)
        {
            int kind = packed[at++];
            if (kind is >= Same and < Opaque)
            {
                var run = Math.Min(kind - Same + 1, pixels.Length - i);
                pixels.Slice(i, run).Fill(pixel);
                i += run;
                continue;
            }
            if (kind < Near) pixel = recent[kind];
            else
            {
                var (red, green, blue, alpha) = ((int)pixel, (int)(pixel >> 8), (int)(pixel >> 16), pixel & 0xFF000000);
                if (kind < Close)
                {
                    red += (kind >> 4 & 3) - 2;
                    green += (kind >> 2 & 3) - 2;
                    blue += (kind & 3) - 2;
                }
                else if (kind < Same)
                {
                    var (change, others) = ((kind & 63) - 32, packed[at++]);
                    green += change;
                    red += change + (others >> 4) - 8;
                    blue += change + (others & 15) - 8;
                }
                else
                {
                    (red, green, blue) = (packed[at], packed[at + 1], packed[at + 2]);
                    at += 3;
                    if (kind == New) alpha = (uint)packed[at++] << 24;
                }
                pixel = (uint)((red & 255) | (green & 255) << 8 | (blue & 255) << 16) | alpha;
                recent[PlaceOf(pixel)] = pixel;
            }
            pixels[i++] = pixel;
        }
        pixels[i..].Clear();
    }

    private static void Add(List<byte> packed, uint pixel, uint last)
    {
        var (red, green, blue) = ((byte)pixel, (byte)(pixel >> 8), (byte)(pixel >> 16));
        if (pixel >> 24 != last >> 24)
        {
            packed.AddRange([New, red, green, blue, (byte)(pixel >> 24)]);
            return;
        }
        var (byRed, byGreen, byBlue) = ((sbyte)(red - (byte)last), (sbyte)(green - (byte)(last >> 8)), (sbyte)(blue - (byte)(last >> 16)));
        var (redBeside, blueBeside) = (byRed - byGreen, byBlue - byGreen);
        if (byRed is >= -2 and < 2 && byGreen is >= -2 and < 2 && byBlue is >= -2 and < 2)
            packed.Add((byte)(Near | byRed + 2 << 4 | byGreen + 2 << 2 | byBlue + 2));
        else if (byGreen is >= -32 and < 32 && redBeside is >= -8 and < 8 && blueBeside is >= -8 and < 8)
            packed.AddRange([(byte)(Close | byGreen + 32), (byte)(redBeside + 8 << 4 | blueBeside + 8)]);
        else packed.AddRange([Opaque, red, green, blue]);
    }

    /// <summary>Where a colour stands among those lately seen.</summary>
    private static int PlaceOf(uint pixel) => (int)(pixel * 0x9E3779B1 >> 32 - BitOperations.Log2(Recent));
}
