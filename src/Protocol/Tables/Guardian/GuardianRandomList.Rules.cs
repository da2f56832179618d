/*
 * Turns the weighted rows of a random group into a list of guardians with their chances. Lookups
 * go through s_infos, which gets its entries from CreateInfo over Array_.
 * FindGuardianRandomGroupList joins several such lists, and a guardian's first entry wins.
 */
namespace TBL.Guardian;

public sealed partial class GuardianRandomList
{
    private static readonly Derived<int, GuardianRandomInfo> s_infos = new(() => Array_, CreateInfo);

    public static GuardianRandomInfo FindGuardianRandomInfo(int guardianRandomGroupId) => s_infos[guardianRandomGroupId];

    public static void ClearStaticInfo() => s_infos.Clear();

    /// <summary>The guardians of several groups, each once, with its chance in the first of them.</summary>
    public static List<(Guardian Guardian, float Probability)> FindGuardianRandomGroupList(IEnumerable<int> guardianRandomGroupIds) =>
    [
        .. guardianRandomGroupIds.SelectMany(group => FindGuardianRandomInfo(group).guardianRandomList)
            .DistinctBy(entry => entry.Guardian),
    ];

    internal static bool HasGroup(int group) => Array.Exists(Array_, row => row.GuardianRandomGroup == group);

    private static GuardianRandomInfo CreateInfo(int group)
    {
        var rows = Array.FindAll(Array_, row => row.GuardianRandomGroup == group);
        // Weights skipped below still count here, so chances can sum to less than 1: with weights
        // 30 and 70 and no guardian for the 70, the one entry gets 0.3.
        var info = new GuardianRandomInfo(group, rows.Sum(row => row.Prob.Sum()));
        foreach (var row in rows)
        {
            foreach (var (groupId, weight) in row.GuardianGroupID.Zip(row.Prob))
            {
                if (weight > 0 && Guardian.FindGroup(groupId) is { } guardian)
                {
                    // Without the cast, integer division would make 30 / 100 zero.
                    info.guardianRandomList.Add((guardian, weight / (float)info.totalProbability));
                }
            }
        }
        return info;
    }
}
