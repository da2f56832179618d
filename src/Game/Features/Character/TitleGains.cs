/*
 * Pairs stat types with values by position, drops pairs without a stat row or with a value of 0,
 * and joins the rest into one line.
 */
using TBL.EnumStat;
using TBL.Title;
using UIExtension;

namespace Game;

internal static class TitleGains
{
    /// <summary>What a title gives to who wears it.</summary>
    public static string GetGains(this TitleTable row) => string.Join("   ", row.StatType.Zip(row.StatValue)
        .Where(static gain => Info.Map_.ContainsKey(gain.First) && gain.Second != 0)
        .Select(static gain => $"{Info.Map_[gain.First].GetStatName()} +{Info.Map_[gain.First].GetStatValue(gain.Second)}"));
}
