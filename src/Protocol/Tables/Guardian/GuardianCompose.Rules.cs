namespace TBL.Guardian;

public sealed partial class GuardianCompose
{
    /// <summary>What materials of this total quality yield; the last row for all that is above it.</summary>
    public static GuardianCompose? FindGuardianCompose(int totalQuality) =>
        Array.Find(Array_, row => row.TotalQualityMax >= totalQuality) ?? Array_.LastOrDefault();

    /// <summary>The lowest quality that can come out: 0 without a list to draw from, the highest number if it names no guardian.</summary>
    public int FindMinQuality() => GuardianRandomList.HasGroup(GuardianRandomGroupID)
        ? Outcomes().Select(guardian => (int)guardian.Quality).DefaultIfEmpty(int.MaxValue).Min()
        : 0;

    /// <summary>The lowest grade that can come out.</summary>
    public eGuardianGradeType FindGuardianMinGrade() => Outcomes().Select(guardian => guardian.GuardianGrade)
        .Where(grade => grade != eGuardianGradeType.None).DefaultIfEmpty().Min();

    private IEnumerable<Guardian> Outcomes() => GuardianRandomList.Array_.Where(row => row.GuardianRandomGroup == GuardianRandomGroupID)
        .SelectMany(row => row.GuardianGroupID).Select(Guardian.FindGroup).OfType<Guardian>();
}
