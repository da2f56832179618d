using TBL.Guardian;
using TBL.Shop;

namespace Service;

/// <summary>What comes out of baskets whose contents nobody knows, by the chances that the shop shows.</summary>
internal static class Draws
{
    /// <summary>A guardian of a group, 0 when it has none.</summary>
    public static int Guardian(Random random, int group)
    {
        var chances = GuardianRandomList.FindGuardianRandomInfo(group).guardianRandomList;
        if (chances.Count == 0) return 0;
        var drawn = random.NextSingle();
        var index = chances.FindIndex(chance => (drawn -= chance.Probability) < 0);
        return chances[Math.Max(0, index)].Guardian.ID;
    }

    public static GeneralGacha? Thing(Random random, int group)
    {
        var rows = Array.FindAll(GeneralGacha.Array_, row => row.GachaRandomGroup == group);
        var drawn = random.Next(Math.Max(1, rows.Sum(static row => row.Prob)));
        return Array.Find(rows, row => (drawn -= row.Prob) < 0);
    }
}
