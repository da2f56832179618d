/*
 * Sorts in descending order by ranking y against x: quality, group, summed passive levels, level,
 * then uid; a null guardian ranks as all zeros.
 */
using DB.game;

namespace Game;

/// <summary>The best guardians first.</summary>
public partial class GuardianQualityCompare : IComparer<t_guardian>
{
    public int Compare(t_guardian? x, t_guardian? y) => Rank(y).CompareTo(Rank(x));

    private static (int, int, int, int, GuardianUid) Rank(t_guardian? guardian) => guardian is null ? default :
        (guardian.tblGuardian?.Quality ?? 0, guardian.tblGuardian?.GroupID ?? 0, guardian.passive_level.Sum(level => level), guardian.level,
            guardian.guardian_uid);
}
