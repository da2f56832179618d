using TBL.EnumStat;
using TBL.Guardian;

namespace Game;

/// <summary>Lists what a guardian gives at a level.</summary>
internal static class GuardianStats
{
    /// <param name="list">Its first child is copied for each stat.</param>
    /// <param name="next">Another level, to be shown beside the first.</param>
    public static void ShowStats(this Transform list, BaseGrowth? level, BaseGrowth? next = null)
    {
        using var rows = new PooledRows<GuardianStatRow>(list);
        for (var i = 0; i < level?.StatType.Length; i++)
        {
            if (level.StatType[i] == eStatType.None || !Info.Map_.TryGetValue(level.StatType[i], out var stat)) continue;
            rows.Next().Fill(stat, level.StatValue[i], next?.StatType.ElementAtOrDefault(i) == level.StatType[i] ? next.StatValue[i] : null);
        }
    }
}
