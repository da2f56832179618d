using System.Text;
using DB.game;
using TBL.EnumStat;
using UIExtension;

namespace Game;

/// <summary>Stats of equipment and of buffs, for those who show them.</summary>
public static class CharUtil
{
    /// <summary>A stat of a piece of equipment as it would be at a level of enchant.</summary>
    public static float GetBaseOptionValue(t_equip_item? tempItem, int enchant_level, eStatType statType) =>
        tempItem?.CalculateStatValue(enchant_level, statType) ?? 0;

    /// <summary>The same as it is written: whole numbers are cut off, so that a difference fits the numbers beside it.</summary>
    public static float GetWrittenOptionValue(t_equip_item? piece, int level, eStatType type) =>
        GetBaseOptionValue(piece, level, type) is var value && Info.Map_.GetValueOrDefault(type) is { UiType: 1 } ? MathF.Floor(value) : value;

    /// <summary>Names and values in one line, separated by commas; a stat that the tables lack leaves nothing but its comma.</summary>
    public static string GetStatToString(eStatType[] statTypeArray, float[] StatValueArray)
    {
        var text = new StringBuilder();
        for (var i = 0; i < statTypeArray.Length; i++)
        {
            if (!Info.Map_.TryGetValue(statTypeArray[i], out var row)) continue;
            text.Append(row.GetStatName()).Append(' ').Append(row.GetStatValue(StatValueArray[i]));
            if (i < statTypeArray.Length - 1) text.Append(", ");
        }
        return text.ToString();
    }
}
