/*
 * Reads the colour value of a tag for TagReader. Outer quotes go first, then ColorNames has its
 * try, and only text that it refuses is looked up in the table of 0xRRGGBB values, where case does
 * not matter.
 */
using Maths;

namespace Engine.Text;

/// <summary>Colours of tags: those of <see cref="ColorNames"/>, or one of these names that texts use everywhere.</summary>
internal static class NamedColors
{
    private static readonly Dictionary<string, uint> s_names = new(StringComparer.OrdinalIgnoreCase)
    {
        ["black"] = 0x000000,
        ["white"] = 0xFFFFFF,
        ["red"] = 0xFF0000,
        ["green"] = 0x008000,
        ["blue"] = 0x0000FF,
        ["yellow"] = 0xFFFF00,
        ["orange"] = 0xFFA500,
        ["brown"] = 0xA52A2A,
        ["purple"] = 0x800080,
        ["magenta"] = 0xFF00FF,
        ["fuchsia"] = 0xFF00FF,
        ["cyan"] = 0x00FFFF,
        ["aqua"] = 0x00FFFF,
        ["lime"] = 0x00FF00,
        ["olive"] = 0x808000,
        ["maroon"] = 0x800000,
        ["navy"] = 0x000080,
        ["teal"] = 0x008080,
        ["silver"] = 0xC0C0C0,
        ["grey"] = 0x808080,
        ["gray"] = 0x808080,
        ["lightblue"] = 0xADD8E6,
        ["darkblue"] = 0x0000A0,
    };

    /// <summary>
    /// Finds names by span, without making a string. It must stand below s_names, since static
    /// fields are set in the order in which they are written.
    /// </summary>
    private static readonly Dictionary<string, uint>.AlternateLookup<ReadOnlySpan<char>> s_lookup =
        s_names.GetAlternateLookup<ReadOnlySpan<char>>();

    public static bool TryRead(ReadOnlySpan<char> text, out Color color)
    {
        text = text.Trim('"');
        if (ColorNames.TryRead(text, out color)) return true;
        var found = s_lookup.TryGetValue(text, out var rgb);
        // "orange" is 0xFFA500 and gives the bytes 255, 165 and 0. An unknown name leaves rgb at
        // 0, so the colour counts only when the result is true.
        color = Color.FromBytes((byte)(rgb >> 16), (byte)(rgb >> 8), (byte)rgb);
        return found;
    }
}
