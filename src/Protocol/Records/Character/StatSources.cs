using DB.game;
using TBL.Guardian;
using TBL.Title;
using PassiveRow = TBL.PlayerPassive.Info;

/// <summary>What gives a character its numbers, besides its level and what it wears. Rows that the tables lack give nothing.</summary>
public static class StatSources
{
    public static IEnumerable<(eStatType Type, float Value)> Titles(IEnumerable<short> titles) =>
        titles.SelectMany(title => TitleTable.Map_.TryGetValue(title, out var row) ? Pairs(row.StatType, row.StatValue) : []);

    /// <summary>What a guardian gives at its level and with its passive skills.</summary>
    public static IEnumerable<(eStatType Type, float Value)> Guardian(t_guardian? guardian)
    {
        if (guardian is null) yield break;
        if (guardian.tblBaseGrowth is { } growth)
            foreach (var stat in Pairs(growth.StatType, growth.StatValue)) yield return stat;
        if (guardian.tblGuardian is not { } row) yield break;
        foreach (var (group, level) in row.PassiveGroupID.Zip(guardian.passive_level))
        {
            if (!TBL.Guardian.Passive.Map_.TryGetValue(group + level, out var passive)) continue;
            foreach (var stat in Pairs(passive.StatType, passive.StatValue)) yield return stat;
        }
    }

    public static IEnumerable<(eStatType Type, float Value)> Passive(PassiveRow row) => Pairs(row.StatType, row.StatValue);

    public static PassiveRow? FindPassive(eCharacterClassType classType, int id, short level) =>
        Array.Find(PassiveRow.Array_, row => row.ClassType == classType && row.PassiveID == id && row.Level == level);

    private static IEnumerable<(eStatType Type, float Value)> Pairs(eStatType[] types, float[] values) =>
        types.Zip(values).Where(static stat => stat.First != eStatType.None);
}
