using System.Globalization;
using DB.game;
using TBL.EnumStat;
using UIExtension;

namespace Game;

/// <summary>What a level of enchant changes about a piece, as the player reads it.</summary>
internal readonly record struct EnchantStat(string Name, string Before, string After, string Gain)
{
    private const int ItemLevel = 150094, WholeNumber = 1;

    public static IEnumerable<EnchantStat> Between(t_equip_item piece, int before, int after)
    {
        if (piece.GetBaseItemLevel() > 0)
        {
            var (low, high) = (SharedProcess.CalculateEquipItemLevel(piece, before), SharedProcess.CalculateEquipItemLevel(piece, after));
            yield return Of(TextExtension.GetText(ItemLevel), low, high, Whole, Exact);
        }
        foreach (var type in Const.ItemEnchant.StatTypes)
        {
            var (low, high) = (CharUtil.GetBaseOptionValue(piece, before, type), CharUtil.GetBaseOptionValue(piece, after, type));
            if (low == 0 && high == 0 || !Info.Map_.TryGetValue(type, out var stat)) continue;
            yield return Of(stat.GetStatName(), low, high, stat.GetStatValue, stat.UiType == WholeNumber ? Exact : stat.GetStatValue);
        }
    }

    /// <param name="exact">Takes over when the usual form would hide the step.</param>
    private static EnchantStat Of(string name, float before, float after, Func<float, string> usual, Func<float, string> exact)
    {
        var gain = after - before;
        var write = gain != 0 && usual(gain) == usual(0) ? exact : usual;
        return new EnchantStat(name, write(before), write(after), $"({(gain < 0 ? "" : "+")}{write(gain)})");
    }

    private static string Exact(float value) => value.ToString("#,0.##", CultureInfo.InvariantCulture);

    private static string Whole(float value) => MathF.Floor(value).ToString(CultureInfo.InvariantCulture);
}
