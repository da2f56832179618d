using System.Globalization;

namespace Game;

/// <summary>Numbers as texts. Those that change from frame to frame, or rise from every blow, are written once and kept.</summary>
public static class NumberTexts
{
    /// <summary>All written at once, so that no blow of a long fight has to.</summary>
    private static readonly string[] s_whole = Array.ConvertAll(Enumerable.Range(0, 10_000).ToArray(), Write);
    private static readonly string?[] s_tenths = new string?[11];
    private static readonly string?[] s_percents = new string?[101];

    public static string Of(int number) =>
        (uint)number < (uint)s_whole.Length ? s_whole[number] : Write(number);

    /// <param name="percent">0 to 100.</param>
    public static string OfPercent(int percent) => s_percents[percent] ??= string.Create(CultureInfo.InvariantCulture, $"{percent}%");

    /// <summary>Seconds that are left: whole ones, as begun, and tenths in the last one.</summary>
    public static string OfSeconds(float seconds)
    {
        if (seconds > 1) return Of((int)seconds + 1);
        var tenths = (int)Math.Round(Math.Max(0, (double)seconds) * 10, MidpointRounding.AwayFromZero);
        return s_tenths[tenths] ??= (tenths / 10.0).ToString("F1", CultureInfo.InvariantCulture);
    }

    private static string Write(int number) => number.ToString(CultureInfo.InvariantCulture);
}
