using TBL.ClientOnlyTable;
using GuardianRow = TBL.Guardian.Guardian;

namespace Game;

/// <summary>Guardians that fill a roulette up when nobody else is left.</summary>
public static class GuardianComposeSpareListExtension
{
    /// <summary>Those of a quality, bounds included, whose family is not among the excluded ones.</summary>
    public static List<GuardianRow> FindSpareList(int minQuality, int maxQuality, IReadOnlyList<GuardianRow>? exclusiveList) =>
    [
        .. GuardianComposeSpareList.Array_.Select(static row => GuardianRow.FindGroup(row.GuardianGroupID)).OfType<GuardianRow>()
            .Where(guardian => guardian.Quality >= minQuality && guardian.Quality <= maxQuality && exclusiveList?.Any(other => other.GroupID == guardian.GroupID) != true),
    ];
}
