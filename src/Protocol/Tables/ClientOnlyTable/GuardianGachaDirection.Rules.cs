using Maths;

namespace TBL.ClientOnlyTable;

public sealed partial class GuardianGachaDirection
{
    private const int WholeChance = 10_000;

    /// <summary>The roulette on a card of a gacha, if chance grants one to guardians of this quality level.</summary>
    public static GuardianGachaRoulette? FindValidGachaRoulette(int quality_level) =>
        Array.Find(Array_, row => row.GuardianDirection == eGuardianDirectionType.Gacha)?.FindValidComposeRoulette(quality_level);

    /// <summary>The roulette on a card of this staging, if chance grants one to guardians of this quality level.</summary>
    public GuardianGachaRoulette? FindValidComposeRoulette(int quality_level)
    {
        if (!CheckRouletteProbability(quality_level)) return null;
        var group = ResultStepRouletteRandomGroup[quality_level];
        var roulettes = Array.FindAll(GuardianGachaRoulette.Array_, row => row.RouletteRandomGroup == group);
        return roulettes.Length > 0 ? roulettes[Dice.Range(0, roulettes.Length)] : null;
    }

    public bool CheckRouletteProbability(int qaulity_level)
    {
        var rate = RouletteRate.ElementAtOrDefault(qaulity_level);
        var group = ResultStepRouletteRandomGroup.ElementAtOrDefault(qaulity_level);
        if (rate < 1 || group < 1) return false;
        var drawn = Dice.Range(0, WholeChance + 1);
        return drawn > 0 && drawn <= rate;
    }

    /// <summary>The first level whose upper bound holds the quality; the lowest for a quality above them all.</summary>
    public int CalculateQaulityLevel(int guardianQuality) => Math.Max(Array.FindIndex(ResultStepMax, max => max >= guardianQuality), 0);
}
