namespace TBL.Guardian;

public sealed partial class Passive
{
    private static readonly Derived<int, int> s_maxLevels = new(() => Array_,
        group => Array_.Where(row => row.PassiveGroupID == group).Select(row => (int)row.Level).DefaultIfEmpty().Max());

    /// <summary>The highest level of a group of passive skills.</summary>
    public static int GePassiveMaxLevel(int passiveGroupId) => passiveGroupId > 0 ? s_maxLevels[passiveGroupId] : 0;
}
