/*
 * Gives a stat's name from the text tables and its value in the format that UiType asks for.
 */
using System.Globalization;
using Game;
using TBL.EnumStat;

namespace UIExtension;

/// <summary>Shows stats as the player reads them.</summary>
public static class EnumStatExtension
{
    private const int Seconds = 130272;

    public static string GetStatName(this Info self) => TextExtension.GetText(self.NameID);

    /// <summary>
    /// Type 1 turns 1234.7 into 1,234, type 2 turns 0.125 into 12.5%, and a type not listed gives
    /// an empty text.
    /// </summary>
    public static string GetStatValue(this Info self, float value) => self.UiType switch
    {
        1 => MathF.Floor(value).ToString("n0", CultureInfo.InvariantCulture),
        2 => value.ToString("#0.##%", CultureInfo.InvariantCulture),
        4 => TextExtension.GetText(Seconds, MathEx.TruncateF1(value)),
        _ => "",
    };
}
