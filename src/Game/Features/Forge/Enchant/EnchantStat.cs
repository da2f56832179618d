/*
 * Lists what differs between two enchant levels of a piece, as texts ready to show. Between goes
 * through the item level and then the configured stats, and Whole and Of turn each pair of numbers
 * into a row. The rows are made while the caller goes through them, so a caller that waits in
 * between should collect them first.
 */
using System.Globalization;
using DB.game;
using TBL.EnumStat;
using UIExtension;

namespace Game;

/// <summary>What a level of enchant changes about a piece, as the player reads it.</summary>
/// <param name="Change">Above 0 for a gain, below for a loss.</param>
internal readonly record struct EnchantStat(string Name, string Before, string After, string Gain, float Change)
{
    private const int ItemLevel = 150094, WholeNumber = 1;

    public static IEnumerable<EnchantStat> Between(t_equip_item piece, int before, int after)
    {
        if (piece.GetBaseItemLevel() > 0)
        {
            var (low, high) = (SharedProcess.CalculateEquipItemLevel(piece, before), SharedProcess.CalculateEquipItemLevel(piece, after));
            if (high > 0) yield return Whole(TextExtension.GetText(ItemLevel), low, high);
        }
        foreach (var type in Const.ItemEnchant.StatTypes)
        {
            var (low, high) = (CharUtil.GetBaseOptionValue(piece, before, type), CharUtil.GetBaseOptionValue(piece, after, type));
            // Stats that are 0 at both levels, or have no row in the stat table, are left out.
            if (low == 0 && high == 0 || !Info.Map_.TryGetValue(type, out var stat)) continue;
            yield return stat.UiType == WholeNumber ? Whole(stat.GetStatName(), low, high) : Of(stat.GetStatName(), low, high, stat.GetStatValue);
        }
    }

    /// <summary>
    /// Rounds down before the difference is taken, so that the gain fits the numbers shown: 10.6
    /// and 12.4 read 10, 12 and (+2).
    /// </summary>
    private static EnchantStat Whole(string name, float before, float after) => Of(name, MathF.Floor(before), MathF.Floor(after), Exact);

    /// <summary>
    /// A loss brings its own minus from write, so just the plus is added here, also for a change of
    /// 0.
    /// </summary>
    private static EnchantStat Of(string name, float before, float after, Func<float, string> write) =>
        new(name, write(before), write(after), $"({(after < before ? "" : "+")}{write(after - before)})", after - before);

    private static string Exact(float value) => value.ToString("#,0", CultureInfo.InvariantCulture);
}
