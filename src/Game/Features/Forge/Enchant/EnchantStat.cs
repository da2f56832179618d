using System.Globalization;
using DB.game;
using TBL.EnumStat;
using UIExtension;

namespace Game;

/// <summary>What a level of enchant changes about a piece, as the player reads it.</summary>
internal readonly record struct EnchantStat(string Name, string Before, string After, string Gain)
{
    private const int ItemLevel = 150094;

    public static IEnumerable<EnchantStat> Between(t_equip_item piece, int before, int after)
    {
        if (piece.GetBaseItemLevel() > 0)
        {
            var (low, high) = (SharedProcess.CalculateEquipItemLevel(piece, before), SharedProcess.CalculateEquipItemLevel(piece, after));
            yield return new EnchantStat(TextExtension.GetText(ItemLevel), Whole(low), Whole(high), $"(+{Whole(high - low)})");
        }
        foreach (var type in Const.ItemEnchant.StatTypes)
        {
            var (low, high) = (CharUtil.GetBaseOptionValue(piece, before, type), CharUtil.GetBaseOptionValue(piece, after, type));
            if (low == 0 && high == 0 || !Info.Map_.TryGetValue(type, out var stat)) continue;
            yield return new EnchantStat(stat.GetStatName(), stat.GetStatValue(low), stat.GetStatValue(high), $"(+{stat.GetStatValue(high - low)})");
        }
    }

    private static string Whole(float value) => MathF.Floor(value).ToString(CultureInfo.InvariantCulture);
}
