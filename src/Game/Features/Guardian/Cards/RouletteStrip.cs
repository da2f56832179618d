using Maths;
using TBL.ClientOnlyTable;
using TBL.Guardian;
using GuardianRow = TBL.Guardian.Guardian;

namespace Game;

/// <summary>Who turns past on a roulette: the guardian that it is, then others that it might have been.</summary>
internal static class RouletteStrip
{
    private const int Grades = (int)eGuardianGradeType.Myth;

    /// <param name="groups">What the guardian was drawn from.</param>
    /// <param name="fillsUp">Takes others when the groups have too few of a quality.</param>
    public static List<GuardianRow> Of(GuardianRow main, GuardianGachaRoulette roulette, IEnumerable<int> groups, bool fillsUp)
    {
        var others = Draw(roulette, GuardianRandomList.FindGuardianRandomGroupList(groups).ConvertAll(static chance => chance.Guardian), fillsUp);
        for (var i = others.Count - 1; i > 0; i--)
        {
            var other = Dice.Range(0, i + 1);
            (others[i], others[other]) = (others[other], others[i]);
        }
        return [main, .. ByTurns(others, main).Where(guardian => guardian != main)];
    }

    private static List<GuardianRow> Draw(GuardianGachaRoulette roulette, List<GuardianRow> pool, bool fillsUp)
    {
        var drawn = new List<GuardianRow>();
        if (pool.Count == 0) return drawn;
        for (var set = 0; set < roulette.SetCount.Length; set++)
        {
            var (min, max) = (roulette.GuardianQualitySetMin.ElementAtOrDefault(set), roulette.GuardianQualitySetMax.ElementAtOrDefault(set));
            var fitting = pool.FindAll(guardian => guardian.Quality >= min && guardian.Quality <= max && !drawn.Contains(guardian));
            for (var i = 0; i < roulette.SetCount[set]; i++)
            {
                if (fitting.Count == 0 && fillsUp) fitting = GuardianComposeSpareListExtension.FindSpareList(min, max, drawn);
                if (fitting.Count == 0) break;
                var next = fitting[Dice.Range(0, fitting.Count)];
                fitting.Remove(next);
                drawn.Add(next);
            }
        }
        return drawn;
    }

    /// <summary>One of each grade, beginning above that of the main one, as long as there are any.</summary>
    private static IEnumerable<GuardianRow> ByTurns(List<GuardianRow> guardians, GuardianRow main)
    {
        var grade = (int)main.GuardianGrade;
        for (var missed = 0; guardians.Count > 0 && missed < Grades; missed++)
        {
            grade = grade % Grades + 1;
            var next = guardians.Find(guardian => (int)guardian.GuardianGrade == grade);
            if (next is null) continue;
            guardians.Remove(next);
            missed = -1;
            yield return next;
        }
    }
}
