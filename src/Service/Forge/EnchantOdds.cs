using TBL.ItemEnchant;

namespace Service;

/// <summary>How the blow of the hammer ends.</summary>
internal static class EnchantOdds
{
    /// <param name="luck">What scrolls, patronage and lucky hours add to the chance of a success.</param>
    /// <param name="drawn">From 0 to 1.</param>
    public static eItemEnchantResultType Judge(ItemEnchantCost next, float luck, float drawn)
    {
        if (drawn < next.BigSuccessProb) return eItemEnchantResultType.BigSuccessUp;
        var success = next.BigSuccessProb + next.SuccessProb + luck;
        if (drawn < success) return eItemEnchantResultType.SuccessUp;
        // Luck takes from both kinds of failure alike.
        var worst = next.FailProb + next.BigFailProb is > 0 and var failures ? next.BigFailProb / failures : 0;
        return 1 - drawn < (1 - success) * worst ? eItemEnchantResultType.BigFailDown : eItemEnchantResultType.FailDown;
    }

    /// <summary>How many levels that is for a piece.</summary>
    public static short LevelsOf(eItemEnchantResultType result, ItemEnchantInfo limits, int level, Random random)
    {
        var change = result switch
        {
            eItemEnchantResultType.BigSuccessUp => random.Next(limits.BigSuccessUpMin, limits.BigSuccessUpMax + 1),
            eItemEnchantResultType.SuccessUp => random.Next(limits.SuccessUpMin, limits.SuccessUpMax + 1),
            eItemEnchantResultType.FailDown => -random.Next(limits.FailDownMin, limits.FailDownMax + 1),
            eItemEnchantResultType.BigFailDown => -random.Next(limits.BigFailDownMin, limits.BigFailDownMax + 1),
            _ => 0,
        };
        return (short)(Math.Clamp(level + change, 0, limits.MaxEnchantLv) - level);
    }
}
