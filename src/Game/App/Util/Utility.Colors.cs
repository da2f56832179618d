/*
 * Turns colours into hex text and back. Reading goes through one private method, which takes two
 * hex digits per channel and swaps any parsing failure for white, so callers get a colour and a
 * log line, not an exception.
 */
using System.Globalization;

namespace Game;

public static partial class Utility
{
    /// <summary>"RRGGBB".</summary>
    public static string ColorToHex(Color color) => ColorToHexWithAlpha(color)[..6];

    /// <summary>"RRGGBBAA".</summary>
    public static string ColorToHexWithAlpha(Color color) => color.ToHex();

    /// <summary>White for what is no colour.</summary>
    public static Color HexToColor(string hex) => HexToColor(hex, withAlpha: false);

    /// <inheritdoc cref="HexToColor(string)"/>
    public static Color HexToColorWithAlpha(string hex) => HexToColor(hex, withAlpha: true);

    private static Color HexToColor(string hex, bool withAlpha)
    {
        try
        {
            var digits = hex.Trim();
            // "FF8000" gives 255, 128, 0 and full alpha. Digits after the sixth are ignored unless
            // alpha is wanted; then a text of only six ends in white.
            return Color.FromBytes(Channel(0), Channel(1), Channel(2), withAlpha ? Channel(3) : byte.MaxValue);

            byte Channel(int index) => byte.Parse(digits.AsSpan(index * 2, 2), NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture);
        }
        catch (Exception error) when (error is FormatException or ArgumentException or NullReferenceException)
        {
            // Null, too short a text and digits that are not hex all end here.
            Log.Info($"HexToColor Exception: {error.Message}");
            return Color.White;
        }
    }
}
