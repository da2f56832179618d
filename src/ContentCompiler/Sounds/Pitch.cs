using System.Globalization;

namespace ContentCompiler.Sounds;

/// <summary>Keys count half tones; 69 is the A of 440 Hz, written A4.</summary>
internal static class Pitch
{
    public static float ToHertz(float key) => 440 * MathF.Pow(2, (key - 69) / 12);

    /// <summary>Reads "F#5", "Bb3" or a frequency.</summary>
    public static bool TryRead(string text, out float key)
    {
        key = 0;
        if (float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out var hertz) && hertz > 0)
        {
            key = 69 + 12 * MathF.Log2(hertz / 440);
            return true;
        }
        if (!TryReadName(text, out var tone, out var rest) || !int.TryParse(rest, NumberStyles.None, CultureInfo.InvariantCulture, out var octave))
            return false;
        key = tone + 12 * (octave + 1);
        return true;
    }

    /// <summary>Reads a name without octave as half tones above C, and what follows it.</summary>
    public static bool TryReadName(string text, out int tone, out string rest)
    {
        tone = text.Length == 0 ? -1 : "C D EF G A B".IndexOf(text[0]);
        rest = "";
        if (tone < 0 || text[0] == ' ') return false;
        var sign = text.Length < 2 ? 0 : text[1] switch { '#' => 1, 'b' => -1, _ => 0 };
        tone += sign;
        rest = text[(sign == 0 ? 1 : 2)..];
        return true;
    }
}
